/*
 * Sets how long the products stay and which slots there are.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class DailyOffersSectionConfig : Asset
{
    [field: Authored] public TimeSpan UpdateInterval { get; init; } = TimeSpan.FromHours(24);

    [field: Authored] public DailyOfferConfig[] Offers { get; init; } = [];
}
