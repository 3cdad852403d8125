/*
 * Lists the arena offers in the order in which they are shown.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class ArenaOffersSectionConfig : Asset
{
    [field: Authored] public ArenaOfferConfig[] Offers { get; init; } = [];
}
