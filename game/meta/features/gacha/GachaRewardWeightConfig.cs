/*
 * Describes one authored roster entry.
 */
namespace Vortane.Meta.Features.Gacha;

public sealed class GachaRewardWeightConfig
{
    /// <summary>Its place in the roster.</summary>
    public int Index { get; internal set; }

    [field: Authored] public RewardConfig Reward { get; init; } = null!;

    [field: Authored] public GachaRarity Rarity { get; init; }

    /// <summary>
    /// Relative to the entries still left: 1 beside 3 means one draw in four.
    /// </summary>
    [field: Authored] public float Weight { get; init; }
}
