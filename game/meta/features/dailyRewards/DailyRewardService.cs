/*
 * Decides when a new player's rewards can be taken, and grants them. A status is worked out on
 * request from the model's collected ids and first start, so nothing has to be updated as time
 * passes. Init has to supply the configs before the banner can reflect open rewards.
 */
namespace Vortane.Meta.Features.DailyReward;

public sealed record DailyRewardCollectedEventArgs(DailyRewardConfig Config);

/// <summary>Gives a new player the daily rewards, each as soon as its time has come and in any order.</summary>
public sealed class DailyRewardService(
    RewardCollectorService rewardCollectorService, DailyRewardsModel model, ITimeService timeService, CurrencyPlacements currencyPlacements)
{
    private static readonly TimeSpan BannerAfterLast = TimeSpan.FromHours(24);

    public event Action<DailyRewardCollectedEventArgs>? RewardCollected;

    public IReadOnlyList<DailyRewardConfig> Configs { get; private set; } = [];

    public DateTime LastCollectedRewardTimeStamp => model.LastCollectedRewardTimeStamp;

    /// <summary>Available until a day after the last reward.</summary>
    public bool IsBannerAvailable =>
        Configs.Any(config => GetStatus(config) != DailyRewardStatus.Collected) || timeService.UtcNow < LastCollectedRewardTimeStamp + BannerAfterLast;

    public void Init(IReadOnlyList<DailyRewardConfig> configs) => Configs = configs;

    /// <summary>
    /// Collected is checked first, so it holds whatever the clock says. The unlock moment itself
    /// counts as ready: a first start at 10:00 with a delay of 1.5 hours gives Ready from 11:30 on.
    /// </summary>
    public DailyRewardStatus GetStatus(DailyRewardConfig config) =>
        model.IsRewardCollected(config.Id) ? DailyRewardStatus.Collected
        : GetUnlockTime(config) <= timeService.UtcNow ? DailyRewardStatus.Ready
        : DailyRewardStatus.Locked;

    public DateTime GetUnlockTime(DailyRewardConfig config) => model.CreatedTimeStamp + config.Delay;

    public bool CanCollect(DailyRewardConfig config) => GetStatus(config) == DailyRewardStatus.Ready;

    /// <summary>Returns what was granted.</summary>
    public IReadOnlyList<EntityQuantity<IRewardable>> Collect(DailyRewardConfig config)
    {
        if (!CanCollect(config))
            throw new InvalidOperationException($"Can't collect: wrong status for reward \"{config.Id}\"");
        // Marked before granting; from here on a second call for this reward throws.
        model.SetRewardCollected(config.Id);
        if (config.Reward.Kind == EntityKind.Currency)
            currencyPlacements.RegisterPlacement(CurrencyPlacements.NEWBIE_REWARDS);
        var granted = rewardCollectorService.Collect(config.Reward);
        // Raised after granting, so handlers run when the reward has been handed out.
        RewardCollected.Raise(new DailyRewardCollectedEventArgs(config));
        return granted;
    }
}
