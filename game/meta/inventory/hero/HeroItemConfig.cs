namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>A hero as an item that players own.</summary>
public sealed class HeroItemConfig : InventoryItemConfig
{
    [field: Authored] public HeroClass Class { get; init; }

    /// <summary>The hero's unit in a battle. A hero who is only announced has none and can't be bought yet.</summary>
    [field: Authored] public UnitConfig? Config { get; init; }

    [field: Authored] public Price Price { get; init; } = null!;

    public override EntityKind Kind => EntityKind.Hero;
}
