namespace Vortane.Meta.Features.DailyReward;

/// <summary>The player's first start and what he has collected since, as it is kept.</summary>
public sealed class DailyRewardsEntity
{
    public DateTime CreatedTimeStamp;
    public DateTime LastCollectedRewardTimeStamp;
    public string[] CollectedRewards = [];
}
