namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>A hero as the player owns her.</summary>
public sealed class HeroItemConfig : InventoryItemConfig
{
    [field: Authored] public HeroClass Class { get; init; }

    /// <summary>Who she is in a battle. A hero who is only announced has none and can't be had yet.</summary>
    [field: Authored] public UnitConfig? Config { get; init; }

    [field: Authored] public Price Price { get; init; } = null!;

    public override EntityKind Kind => EntityKind.Hero;
}
