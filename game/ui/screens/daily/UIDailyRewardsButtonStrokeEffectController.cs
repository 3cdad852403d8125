/*
 * Runs the inherited stroke effect on each tick at which at least one configured daily reward can
 * be collected, and does nothing on the others.
 */
namespace Vortane.Core.UI.Screens;

public sealed class UIDailyRewardsButtonStrokeEffectController : UIButtonStrokeEffectController
{
    private DailyRewardService _rewardService = null!;

    [Inject]
    public void Constructor(TickableJobService jobService, DailyRewardService rewardService)
    {
        Constructor(jobService);
        _rewardService = rewardService;
    }

    protected override void Tick()
    {
        if (_rewardService.Configs.Any(_rewardService.CanCollect))
            Effect.Run();
    }
}
