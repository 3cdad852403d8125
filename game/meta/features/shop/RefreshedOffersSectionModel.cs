namespace Vortane.Meta.Features.Shop;

/// <summary>Offers that are renewed every so often. <see cref="RefreshSchedule"/> does it.</summary>
public abstract class RefreshedOffersSectionModel<TOffer, TView> : OffersSectionModel<TOffer, TView>, IRefreshed
    where TOffer : class, TView
    where TView : class, IOfferModel
{
    public DateTime UpdateTimestamp { get; set; }

    public DateTime UpdateTime { get; set; }
}

/// <inheritdoc cref="RefreshedOffersSectionModel{TOffer, TView}"/>
public interface IRefreshed : IChangeable
{
    /// <summary>When they were renewed last.</summary>
    DateTime UpdateTimestamp { get; set; }

    /// <summary>When they will be next.</summary>
    DateTime UpdateTime { get; set; }
}
