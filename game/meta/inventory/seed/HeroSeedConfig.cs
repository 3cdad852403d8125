/*
 * Describes one first hero, which SeedAsync creates only if its Id is not stored yet.
 */
namespace Vortane.Meta.Features.Inventory.Seed;

public sealed class HeroSeedConfig
{
    [field: Authored] public string Id { get; init; } = null!;

    [field: Authored] public HeroItemConfig Hero { get; init; } = null!;

    [field: Authored] public int Level { get; init; }
}
