namespace Vortane.Meta.Features.Shop;

public interface IDailyOffersSectionModel : IOffersSectionModel<IDailyOfferModel>
{
    DateTime UpdateTime { get; }
}

/// <summary>The offers are in the order in which they were stored, followed by new ones.</summary>
public sealed class DailyOffersSectionModel : RefreshedOffersSectionModel<DailyOfferModel, IDailyOfferModel>, IDailyOffersSectionModel;
