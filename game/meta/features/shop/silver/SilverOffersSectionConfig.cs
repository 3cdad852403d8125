/*
 * Authored silver offers and the interval, one day by default, at which they renew.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class SilverOffersSectionConfig : Asset
{
    [field: Authored] public TimeSpan UpdateInterval { get; init; } = TimeSpan.FromDays(1);

    [field: Authored] public SilverOfferConfig[] Offers { get; init; } = [];
}
