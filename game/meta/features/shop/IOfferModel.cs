namespace Vortane.Meta.Features.Shop;

/// <summary>Something that can be bought.</summary>
public interface IOfferModel
{
    /// <summary>That of its config; what is kept of the offer is found by it.</summary>
    string Id { get; }
}
