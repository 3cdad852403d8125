/*
 * Names the states that DailyRewardService.GetStatus derives for a reward.
 */
namespace Vortane.Meta.Features.DailyReward;

public enum DailyRewardStatus
{
    Locked = 0,
    Ready = 1,
    Collected = 2,
}
