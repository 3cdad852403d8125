/*
 * Copies a config entry for drawing. The roster's Normalise must have set Index before, since
 * collected rewards are tracked by it.
 */
namespace Vortane.Meta.Features.Gacha;

/// <summary>One entry of a roster.</summary>
public sealed class GachaRewardModel(GachaRewardWeightConfig config)
{
    public int Index { get; } = config.Index;
    public RewardConfig Reward { get; } = config.Reward;
    public GachaRarity Rarity { get; } = config.Rarity;
    public float Weight { get; } = config.Weight;
}
