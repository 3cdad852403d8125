namespace Vortane.Meta.Features.Shop;

public interface IDailyOffersSectionModel : IOffersSectionModel<IDailyOfferModel>
{
    DateTime UpdateTime { get; }
}

/// <summary>Its offers stand in the order in which they were kept, new ones behind them.</summary>
public sealed class DailyOffersSectionModel : RefreshedOffersSectionModel<DailyOfferModel, IDailyOfferModel>, IDailyOffersSectionModel;
