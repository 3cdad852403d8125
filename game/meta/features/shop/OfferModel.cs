/*
 * Base of the offers; the id is fixed at construction, so lookups by it stay valid.
 */
namespace Vortane.Meta.Features.Shop;

/// <inheritdoc/>
public abstract class OfferModel(string id) : IOfferModel
{
    public string Id { get; } = id;
}
