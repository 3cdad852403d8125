namespace Vortane.Core;

/// <summary>Opens the campaign when rewards are waiting there. The player collects them.</summary>
public sealed class CampaignRewardTutorialStep : MetaTutorialStep
{
    private CampaignService _campaignService = null!;
    private CampaignRewardsService _rewardsService = null!;

    [Inject]
    public void ComponentConstructor(CampaignService campaignService, CampaignRewardsService rewardsService) =>
        (_campaignService, _rewardsService) = (campaignService, rewardsService);

    protected override async Task Execute(CancellationToken token)
    {
        if (!HasAvailableRewards())
            return;
        await WaitUntilMainThread(() => IsMainScreenFree, token);
        SetStageStarted();
        var campaign = MainScreen!.CampaignProgressModal;
        campaign.Show();
        await WaitUntilMainThread(() => !campaign.Exists() || !campaign.SceneObject.ActiveInScene, token);
    }

    private bool HasAvailableRewards()
    {
        var rewards = _rewardsService.GetRewards();
        foreach (var mission in _campaignService.GetProgress().Missions)
        {
            if (!mission.IsAvailable || !rewards.TryGetMissionRewards(mission.Index, out var missionRewards))
                continue;
            for (var wave = 0; wave < mission.WavesPassed; wave++)
            {
                if (missionRewards.TryGetWaveRewards(wave, out var waveRewards) && !waveRewards.IsCollected)
                    return true;
            }
        }

        return false;
    }
}
