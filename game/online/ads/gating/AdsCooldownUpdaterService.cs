/*
 * Links the advertisement events to the cooldown timer. Initialize starts the first cooldown and
 * subscribes, and from then on each closed interstitial, or rewarded video with success, restarts
 * the timer with its own length.
 */
namespace Vortane.Infrastructure.Services.Ads.SubServices.Cooldown;

/// <summary>Starts the cooldown anew after each advertisement that the player has seen.</summary>
public sealed class AdsCooldownUpdaterService(AdsCooldownService adsCooldownService, IAdsService adsService)
{
    public AdsCooldownSettings? Settings { get; private set; }

    public void Initialize(AdsCooldownSettings settings)
    {
        // Set before subscribing, because both handlers rely on Settings not being null.
        Settings = settings;
        adsCooldownService.StartTimer(settings.cooldown);
        adsService.InterstitialVideoClosed += OnInterstitialVideoClosed;
        adsService.RewardedVideoClosed += OnRewardedVideoClosed;
    }

    public void Dispose()
    {
        adsService.InterstitialVideoClosed -= OnInterstitialVideoClosed;
        adsService.RewardedVideoClosed -= OnRewardedVideoClosed;
    }

    private void OnInterstitialVideoClosed(AdShowResult result) => adsCooldownService.StartTimer(Settings!.cooldown);

    private void OnRewardedVideoClosed(AdShowResult result)
    {
        // A video closed without a reward leaves the running cooldown as it is.
        if (result.Success)
            adsCooldownService.StartTimer(Settings!.cooldownAfterRewarded);
    }
}
