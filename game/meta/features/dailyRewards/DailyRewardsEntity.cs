namespace Vortane.Meta.Features.DailyReward;

/// <summary>The stored record: the player's first start and the rewards collected since.</summary>
public sealed class DailyRewardsEntity
{
    public DateTime CreatedTimeStamp;
    public DateTime LastCollectedRewardTimeStamp;
    public string[] CollectedRewards = [];
}
