namespace Vortane.Core.UI.Screens;

/// <summary>A badge on the way to a daily reward that can be collected.</summary>
public sealed class UIDailyRewardsNotifierController : UIConditionalNotifierController
{
    private DailyRewardService _rewardService = null!;

    protected override bool HasNews => _rewardService.Configs.Any(_rewardService.CanCollect);

    [Inject]
    public void Constructor(TickableJobService tickService, DailyRewardService rewardService)
    {
        Constructor(tickService);
        _rewardService = rewardService;
    }
}
