namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>Items to draw from, and how rare they will be.</summary>
public sealed class RewardSourceEquipmentRoster : Asset
{
    [field: Authored] public RewardSourceRarityRoster Rarities { get; init; } = null!;

    [field: Authored] public WeightedItem<EquipmentItemConfig>[] Equipment { get; init; } = [];
}
