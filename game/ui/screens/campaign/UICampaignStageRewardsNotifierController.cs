namespace Vortane.Core.UI.Screens;

/// <summary>A badge on the way to uncollected rewards of passed waves.</summary>
public sealed class UICampaignStageRewardsNotifierController : UIConditionalNotifierController
{
    private CampaignRewardsService _rewardsService = null!;

    protected override bool HasNews => _rewardsService.GetCollectableWaves().Any();

    [Inject]
    public void Constructor(TickableJobService tickService, CampaignRewardsService rewardsService)
    {
        Constructor(tickService);
        _rewardsService = rewardsService;
    }
}
