/*
 * Describes a worn item by config, rarity and level, and compares it by value with the config
 * reduced to its id.
 */
namespace Vortane.Core.Network.Shared;

/// <summary>A worn item. Two are equal when their owner would see no difference.</summary>
public readonly struct EquipmentDto(EquipmentItemConfig config, EntityRarity rarity, int level) : IEquatable<EquipmentDto>, IUpgradeableEquipment
{
    public EquipmentItemConfig Config { get; init; } = config;

    public EntityRarity Rarity { get; init; } = rarity;

    public int Level { get; init; } = level;

    public IReadOnlyList<EquipmentRarityPropertiesConfig> RarityProperties => Config.RarityProperties;

    public static bool operator ==(EquipmentDto left, EquipmentDto right) => left.Equals(right);

    public static bool operator !=(EquipmentDto left, EquipmentDto right) => !left.Equals(right);

    /// <summary>
    /// Two config objects with the same id count as equal. A default value of the struct has no
    /// config, hence the null checks.
    /// </summary>
    public bool Equals(EquipmentDto other) => Config?.Id == other.Config?.Id && Rarity == other.Rarity && Level == other.Level;

    public override bool Equals(object? obj) => obj is EquipmentDto other && Equals(other);

    /// <summary>
    /// Must use the same values as Equals.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(Config?.Id, Rarity, Level);
}
