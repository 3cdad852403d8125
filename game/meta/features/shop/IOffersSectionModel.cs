namespace Vortane.Meta.Features.Shop;

/// <summary>The offers of one page of the shop.</summary>
public interface IOffersSectionModel<out TOffer> where TOffer : IOfferModel
{
    IReadOnlyList<TOffer> Offers { get; }

    /// <summary>There must be one.</summary>
    TOffer GetOffer(string id);
}
