namespace Vortane.Core.UI.Screens;

/// <summary>Marks what leads to a reward that can be collected.</summary>
public sealed class UIDailyRewardsNotifierController : UINotifierTickableController
{
    private DailyRewardService _rewardService = null!;

    [Inject]
    public void Constructor(TickableJobService tickService, DailyRewardService rewardService)
    {
        Constructor(tickService);
        _rewardService = rewardService;
    }

    protected override void Tick()
    {
        if (_rewardService.Configs.Any(_rewardService.CanCollect))
            NotifierView.Show();
        else
            NotifierView.Hide();
    }
}
