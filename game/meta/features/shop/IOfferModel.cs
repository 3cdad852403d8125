namespace Vortane.Meta.Features.Shop;

/// <summary>Something that can be bought.</summary>
public interface IOfferModel
{
    /// <summary>The identifier of its config, which is also the key of its stored data.</summary>
    string Id { get; }
}
