namespace Vortane.Meta.Features.Gacha;

/// <summary>What is drawn in one round.</summary>
public sealed class GachaRewardRosterConfig : Asset, INormalised
{
    [field: Authored] public GachaRewardWeightConfig[] Weights { get; init; } = [];

    void INormalised.Normalise(string address)
    {
        for (var i = 0; i < Weights.Length; i++)
            Weights[i].Index = i;
    }
}

public sealed class GachaRewardWeightConfig
{
    /// <summary>Its place in the roster.</summary>
    public int Index { get; internal set; }

    [field: Authored] public RewardConfig Reward { get; init; } = null!;

    [field: Authored] public GachaRarity Rarity { get; init; }

    [field: Authored] public float Weight { get; init; }
}
