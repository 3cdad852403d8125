namespace Vortane.Meta.Features.Shop;

/// <summary>A place in the shop that shows another thing each day.</summary>
public sealed class DailyOfferConfig : OfferConfig
{
    [field: Authored] public OfferProductConfig[] Products { get; init; } = [];
}
