using System.Globalization;

namespace Vortane.Core.UI.Screens.Shop;

public static class UIViewMediatorExtensions
{
    /// <summary>Shows the flag of an offer. Without a type, no flag is shown.</summary>
    public static void ShowFlag(this UIViewMediator flags, FlagData flag) =>
        flags.Activate<OfferFlagType, UIOfferFlag>(flag.Type, view => view.SetData(flag.Value.ToString(CultureInfo.InvariantCulture)));
}
