namespace Vortane.Meta.Features.Gacha;

/// <summary>The rewards that are drawn in one round.</summary>
public sealed class GachaRewardRosterConfig : Asset, INormalised
{
    [field: Authored] public GachaRewardWeightConfig[] Weights { get; init; } = [];

    void INormalised.Normalise(string address)
    {
        for (var i = 0; i < Weights.Length; i++)
            Weights[i].Index = i;
    }
}
