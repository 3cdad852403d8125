namespace Vortane.Infrastructure.Services.Ads;

/// <summary>
/// Shows advertisements: rewarded ones, which the player chooses to watch, and interstitials, which come by themselves
/// between battles.
/// </summary>
public interface IAdsService
{
    event Action<string>? RewardedVideoStarted;
    event Action<AdShowResult>? RewardedVideoClosed;
    event Action<AdShowResult>? RewardedVideoShowFailed;
    event Action<string>? InterstitialVideoStarted;
    event Action<AdShowResult>? InterstitialVideoClosed;
    event Action<AdShowResult>? InterstitialVideoShowFailed;
    event Action<AdImpressionData>? ImpressionDataReady;

    bool IsRewardedVideoAvailable { get; }

    Task InitializeAsync();

    /// <summary>Grant the reward only when the result is a success.</summary>
    Task<AdShowResult> ShowRewardedVideoAsync(string placement);

    /// <summary>Shows an interstitial after a short notice, unless the last one was too recent.</summary>
    bool TryShowInterstitial(string placement);

    /// <summary>Shows an interstitial regardless of the rules.</summary>
    Task<AdShowResult> ShowInterstitialVideoAsync(string placement);
}
