namespace Vortane.Meta.Features.Gacha;

/// <summary>Paid draws from several rosters, one after the other and then from the start.</summary>
public sealed class GachaConfig : ScriptableConfig
{
    [field: Authored] public new Term Name { get; init; }

    [field: Authored] public Sprite Icon { get; init; } = null!;

    [field: Authored] public Price Price { get; init; } = null!;

    [field: Authored] public GachaRewardRosterConfig[] RewardRosters { get; init; } = [];
}
