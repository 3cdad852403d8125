namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>A hero as the player owns her.</summary>
public sealed class HeroItemConfig : InventoryItemConfig
{
    [field: Authored] public HeroClass Class { get; init; }

    /// <summary>Who she is in a battle.</summary>
    [field: Authored] public UnitConfig Config { get; init; } = null!;

    [field: Authored] public Price Price { get; init; } = null!;

    public override EntityKind Kind => EntityKind.Hero;
}
