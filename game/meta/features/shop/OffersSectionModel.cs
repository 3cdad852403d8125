/*
 * Holds a section's offers for two kinds of callers: code with the class gets the full, changeable
 * models, while code with the interface gets the same objects as TView.
 */
namespace Vortane.Meta.Features.Shop;

/// <inheritdoc/>
/// <typeparam name="TView">What the screens know of an offer.</typeparam>
public abstract class OffersSectionModel<TOffer, TView> : IOffersSectionModel<TView>, IChangeable
    where TOffer : class, TView
    where TView : class, IOfferModel
{
    public bool IsDirty { get; set; }

    public List<TOffer> Offers { get; set; } = [];

    /// <summary>
    /// Needs no copy, because IReadOnlyList is covariant and TOffer is a class that is also a
    /// TView.
    /// </summary>
    IReadOnlyList<TView> IOffersSectionModel<TView>.Offers => Offers;

    /// <summary>
    /// Searches from the start, so the first of two offers with the same id is returned.
    /// </summary>
    public TOffer GetOffer(string id) => Offers.Find(offer => offer.Id == id) ?? throw new InvalidOperationException($"There is no offer '{id}' in {GetType().Name}.");

    TView IOffersSectionModel<TView>.GetOffer(string id) => GetOffer(id);
}
