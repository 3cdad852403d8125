using System.Globalization;

namespace Vortane.Core.UI.Screens.Shop;

public static class UIViewMediatorExtensions
{
    /// <summary>None for a flag without a type.</summary>
    public static void ShowFlag(this UIViewMediator flags, FlagData flag) =>
        flags.Activate<OfferFlagType, UIOfferFlag>(flag.Type, view => view.SetData(flag.Value.ToString(CultureInfo.InvariantCulture)));
}
