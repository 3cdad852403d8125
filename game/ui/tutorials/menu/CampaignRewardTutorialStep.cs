/*
 * Shows the campaign window once the main menu is free, and ends when that window closes. Without
 * collectable rewards it returns at once, and the stage is never marked as started.
 */
namespace Vortane.Core;

/// <summary>Opens the campaign when rewards are waiting there. The player collects them.</summary>
public sealed class CampaignRewardTutorialStep : MetaTutorialStep
{
    private CampaignRewardsService _rewardsService = null!;

    [Inject]
    public void ComponentConstructor(CampaignRewardsService rewardsService) => _rewardsService = rewardsService;

    protected override async Task Execute(CancellationToken token)
    {
        if (!HasAvailableRewards())
            return;
        await WaitUntilMainThread(() => IsMainScreenFree, token);
        SetStageStarted();
        var campaign = MainScreen!.CampaignProgressModal;
        campaign.Show();
        // The window can also vanish with its screen, so a destroyed one counts as closed.
        await WaitUntilMainThread(() => !campaign.Exists() || !campaign.SceneObject.ActiveInScene, token);
    }

    private bool HasAvailableRewards() => _rewardsService.GetCollectableWaves().Any();
}
