namespace Vortane.Meta.Features.DailyReward;

/// <summary>What a new player gets in his first days.</summary>
public sealed class DailyRewardRosterConfig : Asset
{
    [field: Authored] public DailyRewardConfig[] Rewards { get; init; } = [];
}
