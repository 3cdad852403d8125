/*
 * Passes a value to its text as DATA, and carries the type by which UIViewMediator selects the
 * flag.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Says what is good about an offer.</summary>
public sealed class UIOfferFlag : SceneComponent, IIdentifiable<OfferFlagType>
{
    [Authored] private LocalText _params = null!;
    [Authored("flagType")] private OfferFlagType _type;

    public OfferFlagType Id => _type;

    public void SetData(string data) => _params.Set("DATA", data);
}
