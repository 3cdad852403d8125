namespace Vortane.Meta.Features.Shop;

/// <summary>A slot in the shop that shows another product each day.</summary>
public sealed class DailyOfferConfig : OfferConfig
{
    [field: Authored] public OfferProductConfig[] Products { get; init; } = [];
}
