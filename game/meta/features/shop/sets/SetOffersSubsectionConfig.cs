/*
 * Authored sets and interval of one group; weekly sets must replace the 24-hour default.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class SetOffersSubsectionConfig : Asset
{
    [field: Authored] public TimeSpan UpdateInterval { get; init; } = TimeSpan.FromHours(24);

    [field: Authored] public SetOfferConfig[] Offers { get; init; } = [];
}
