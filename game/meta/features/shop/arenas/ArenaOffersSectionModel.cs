namespace Vortane.Meta.Features.Shop;

public interface IArenaOffersSectionModel : IOffersSectionModel<IArenaOfferModel>;

public sealed class ArenaOffersSectionModel : OffersSectionModel<ArenaOfferModel, IArenaOfferModel>, IArenaOffersSectionModel
{
    /// <summary>Including those that are no longer offered.</summary>
    public HashSet<string> PurchasedOffers { get; set; } = [];
}
