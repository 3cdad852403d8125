/*
 * Pairs an equipment config with one rarity, and takes Id and Kind from the config, so both need
 * Equipment to be set. IsValid can be asked without it.
 */
namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>An item in one of its rarities.</summary>
public sealed class RewardableEquipment : IRewardable
{
    [field: Authored] public EquipmentItemConfig Equipment { get; init; } = null!;

    [field: Authored] public EntityRarity Rarity { get; init; }

    public string Id => Equipment.Id;

    public EntityKind Kind => Equipment.Kind;

    /// <summary>
    /// The null test must come first, because the range, which includes both ends, is read from
    /// Equipment.
    /// </summary>
    public bool IsValid => Equipment is not null && Equipment.Rarity <= Rarity && Rarity <= Equipment.MaxRarity;

    public string InvalidRarityMessage => Equipment is null ? "" : $"Rarity must be in range from {Equipment.Rarity} to {Equipment.MaxRarity}";
}
