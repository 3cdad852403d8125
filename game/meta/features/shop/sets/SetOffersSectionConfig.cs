/*
 * Groups the configs of the daily and weekly sets, each with its own interval.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class SetOffersSectionConfig : Asset
{
    [field: Authored] public SetOffersSubsectionConfig DailySets { get; init; } = null!;

    [field: Authored] public SetOffersSubsectionConfig WeeklySets { get; init; } = null!;
}
