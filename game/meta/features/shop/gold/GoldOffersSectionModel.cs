/*
 * Holds the gold offers at run time, with a purchase bonus that belongs to the whole section and
 * is copied onto its offers.
 */
namespace Vortane.Meta.Features.Shop;

public interface IGoldOffersSectionModel : IOffersSectionModel<IGoldOfferModel>
{
    DateTime UpdateTime { get; set; }
}

public sealed class GoldOffersSectionModel : RefreshedOffersSectionModel<GoldOfferModel, IGoldOfferModel>, IGoldOffersSectionModel
{
    private bool _purchaseBonusActive;

    /// <summary>Whether the next purchase gives twice as much, whichever offer it is.</summary>
    public bool PurchaseBonusActive
    {
        get => _purchaseBonusActive;
        // Reaches only the offers present now, so Offers has to be assigned before the bonus is
        // set.
        set
        {
            _purchaseBonusActive = value;
            foreach (var offer in Offers)
                offer.PurchaseBonusActive = value;
        }
    }
}
