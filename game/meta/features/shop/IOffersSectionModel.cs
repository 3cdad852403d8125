namespace Vortane.Meta.Features.Shop;

/// <summary>The offers of one page of the shop.</summary>
public interface IOffersSectionModel<out TOffer> where TOffer : IOfferModel
{
    IReadOnlyList<TOffer> Offers { get; }

    /// <summary>Fails if there is none.</summary>
    TOffer GetOffer(string id);
}
