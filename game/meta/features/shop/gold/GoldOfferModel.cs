namespace Vortane.Meta.Features.Shop;

public interface IGoldOfferModel : IPosterOfferModel
{
    /// <summary>Whether it gives twice as much.</summary>
    bool PurchaseBonusActive { get; }
}

/// <summary>When its advertisements are used up, it is unavailable until there are new ones.</summary>
public sealed class GoldOfferModel(GoldOfferConfig config, GoldOfferEntity? entity) : PosterOfferModel(config, entity), IGoldOfferModel
{
    public bool PurchaseBonusActive { get; set; }
}
