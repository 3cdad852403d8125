namespace Vortane.Core.UI.Screens;

/// <summary>Marks what leads to rewards of passed waves.</summary>
public sealed class UICampaignStageRewardsNotifierController : UINotifierTickableController
{
    private CampaignRewardsService _rewardsService = null!;

    [Inject]
    public void Constructor(TickableJobService tickService, CampaignRewardsService rewardsService)
    {
        Constructor(tickService);
        _rewardsService = rewardsService;
    }

    protected override void Tick()
    {
        if (_rewardsService.GetCollectableWaves().Any())
            NotifierView.Show();
        else
            NotifierView.Hide();
    }
}
