/*
 * Gives the data of different offer cards a shared identifier.
 */
namespace Vortane.Core.UI.Screens.Shop;

public class OfferCardData
{
    public string OfferId { get; init; } = "";
}
