namespace Vortane.Meta.Features.DailyReward;

/// <summary>The rewards of a new player's first days.</summary>
public sealed class DailyRewardRosterConfig : Asset
{
    [field: Authored] public DailyRewardConfig[] Rewards { get; init; } = [];
}
