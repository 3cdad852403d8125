namespace Vortane.Core;

/// <summary>What a piece of loot grants. The default one is nothing.</summary>
public struct LootItemData(string id, EntityKind kind, int count, EntityRarity rarity) : IRewardable, IEquatable<LootItemData>
{
    /// <summary>The identifier of its config.</summary>
    public string Id { get; } = id;

    public EntityKind Kind { get; } = kind;

    public EntityRarity Rarity { get; } = rarity;

    public int Count { get; set; } = count;

    public readonly bool IsValid => !string.IsNullOrEmpty(Id) && Count > 0;

    public readonly bool Equals(LootItemData other) => Id == other.Id && Kind == other.Kind && Rarity == other.Rarity && Count == other.Count;

    public override readonly bool Equals(object? obj) => obj is LootItemData other && Equals(other);

    public override readonly int GetHashCode() => HashCode.Combine(Id, Kind, Count);
}
