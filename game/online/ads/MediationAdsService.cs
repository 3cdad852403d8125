/*
 * Turns the notices of an advertising network into awaitable results and events. InitializeAsync
 * starts the network, subscribes to it and preloads both kinds of advertisement. ShowAsync, which
 * both public show methods use, puts an entry into _shows and waits on it, while OnNoticed writes
 * the network's progress into that same entry. TryShowInterstitial adds the rules on top: the
 * availability check, an optional hint and a check that the game state is unchanged.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Infrastructure.Services.Ads.Mediation;

/// <inheritdoc/>
public sealed class MediationAdsService(
    IAdNetwork network,
    Container container,
    IPlayerIdStorage playerIdStorage,
    ILogger<MediationAdsService> logger,
    IAdsAvailabilityService adsAvailabilityService,
    IStateMachineStorage states,
    IInterstitialHintService? interstitialHintService = null) : IAdsService, IDisposable
{
    /// <summary>
    /// The error of a request that is refused before the network is asked to show anything.
    /// </summary>
    private const string Unavailable = "Unavailable";

    /// <summary>One of each kind at most.</summary>
    private readonly Dictionary<AdKind, AdShowStatus> _shows = [];

    public event Action<string>? RewardedVideoStarted;
    public event Action<AdShowResult>? RewardedVideoClosed;
    public event Action<AdShowResult>? RewardedVideoShowFailed;
    public event Action<string>? InterstitialVideoStarted;
    public event Action<AdShowResult>? InterstitialVideoClosed;
    public event Action<AdShowResult>? InterstitialVideoShowFailed;
    public event Action<AdImpressionData>? ImpressionDataReady;

    public bool IsRewardedVideoAvailable => network.IsReady(AdKind.Rewarded);

    public bool IsInterstitialVideoAvailable => network.IsReady(AdKind.Interstitial);

    public async Task InitializeAsync()
    {
        logger.LogInfo("Start initialization");
        // Not in the constructor: the configuration may not be loaded then.
        var config = container.Resolve<IConfigAccessor<MediationAdsConfig>>().Config;
        // A failure in here is logged and not passed on, and the steps below still run. A failure
        // to resolve the config above does reach the caller.
        try
        {
            network.Validate();
            await network.Start(config.Data.AppId, playerIdStorage.PlayerId ?? "", [AdKind.Rewarded, AdKind.Interstitial]);
            logger.LogInfo("Initialization Successful");
        }
        catch (Exception failure)
        {
            logger.LogError($"Initialization Failed: {failure.Message}");
        }

        // The start may have to be repeated, and must not subscribe twice.
        Dispose();
        // Subscribed before the loads below, so that their notices reach OnNoticed.
        network.Noticed += OnNoticed;
        network.Seen += OnImpressionDataReadyEvent;
        logger.LogInfo("The mediation service is initialized, advertisements are being preloaded");
        network.Load(AdKind.Interstitial);
        network.Load(AdKind.Rewarded);
    }

    public Task<AdShowResult> ShowRewardedVideoAsync(string placement) => ShowAsync(AdKind.Rewarded, placement);

    /// <summary>
    /// True means that the rules allowed an interstitial, not that one was shown: the state may
    /// change during the hint, or the network may have none ready.
    /// </summary>
    public bool TryShowInterstitial(string placement)
    {
        if (!adsAvailabilityService.IsAdsAvailable())
            return false;
        // Kept for comparison in Show, which the hint service may call later.
        var state = states.CurrentState;
        if (interstitialHintService is null)
            Show();
        else
            interstitialHintService.ShowHint(Show);
        return true;

        // Nobody awaits the advertisement started here; its outcome is told by the interstitial
        // events.
        void Show()
        {
            // If the player has pressed PLAY meanwhile, no advertisement must cover the battle.
            if (states.CurrentState == state)
                ShowInterstitialVideoAsync(placement).Forget();
        }
    }

    /// <summary>
    /// Skips the availability check, the hint and the state check, but ShowAsync still refuses if
    /// none is ready or one is being shown.
    /// </summary>
    public Task<AdShowResult> ShowInterstitialVideoAsync(string placement) => ShowAsync(AdKind.Interstitial, placement);

    /// <summary>
    /// Removing a handler that is not attached does nothing, so InitializeAsync can call this on
    /// the first start too.
    /// </summary>
    public void Dispose()
    {
        network.Noticed -= OnNoticed;
        network.Seen -= OnImpressionDataReadyEvent;
    }

    /// <summary>
    /// Shows one advertisement and returns when it has closed or failed. Ordinary failures come
    /// back as a result with an Error, together with the failure event of that kind.
    /// </summary>
    private async Task<AdShowResult> ShowAsync(AdKind kind, string placement)
    {
        // An entry in _shows means that this kind is still in progress. The other kind has its own
        // entry and does not block it.
        if (_shows.ContainsKey(kind) || !network.IsReady(kind))
        {
            logger.LogInfo($"{kind} video is not available yet");
            return Fail(new AdShowResult { Error = Unavailable });
        }

        // Entered before network.Show, because OnNoticed ignores the progress of a kind without an
        // entry, and a notice raised during that call would be lost.
        var status = _shows[kind] = new AdShowStatus();
        try
        {
            network.Show(kind, placement);
            (kind == AdKind.Rewarded ? RewardedVideoStarted : InterstitialVideoStarted).Raise(placement);
            // A reward alone does not end the wait; only closing or an error does.
            await Wait.Until(() => status.Closed || status.Error != "");
            // Rewarded and then closed gives Success true and the closed event. Closed without a
            // reward raises the same event with Success false. An error without closing raises
            // only the failure event.
            var result = new AdShowResult { Success = status.Rewarded, Error = status.Error };
            if (status.Closed)
                (kind == AdKind.Rewarded ? RewardedVideoClosed : InterstitialVideoClosed).Raise(result);
            // Fetches the next one of this kind after a success or a failure, since readiness is
            // required before each show.
            network.Load(kind);
            return status.Error == "" ? result : Fail(result);
        }
        finally
        {
            // Also runs if the network or an event handler throws. An entry left behind would make
            // each later request of this kind be refused.
            _shows.Remove(kind);
        }

        AdShowResult Fail(AdShowResult result)
        {
            (kind == AdKind.Rewarded ? RewardedVideoShowFailed : InterstitialVideoShowFailed).Raise(result);
            return result;
        }
    }

    /// <summary>
    /// Logs each notice, then records the steps that matter to a running show. It raises no events
    /// itself: ShowAsync sees the changed status and does that.
    /// </summary>
    private void OnNoticed(AdNotice notice)
    {
        logger.LogInfo(Describe(notice));
        // Notices about loading can come while nothing of this kind is shown; they are only
        // logged.
        if (!_shows.TryGetValue(notice.Kind, out var status))
            return;
        switch (notice.Step)
        {
            case AdStep.Closed:
                status.Closed = true;
                break;
            case AdStep.ShowFailed:
                // Never empty, because an empty error would leave the caller waiting.
                status.Error = notice.Error == "" ? "The advertisement could not be shown" : notice.Error;
                break;
            // The two kinds earn success by different steps: a rewarded video by its reward, an
            // interstitial by having been shown. ShowSucceeded for a rewarded video therefore
            // changes nothing.
            case AdStep.Rewarded when notice.Kind == AdKind.Rewarded:
            case AdStep.ShowSucceeded when notice.Kind == AdKind.Interstitial:
                status.Rewarded = true;
                break;
        }
    }

    /// <summary>
    /// Only for the log. Pairs without a text of their own, such as a rewarded video with
    /// ShowSucceeded, use the notice's own text.
    /// </summary>
    private static string Describe(AdNotice notice) => (notice.Kind, notice.Step) switch
    {
        (AdKind.Rewarded, AdStep.Ready) => $"OnRewardedVideoOnAdAvailable: AdInfo {notice.Ad}",
        (AdKind.Rewarded, AdStep.Unavailable or AdStep.LoadFailed) => "OnRewardedVideoOnAdUnavailable",
        (AdKind.Rewarded, AdStep.Opened) => $"RewardedVideoOnAdOpenedEvent: {notice.Ad}",
        (AdKind.Rewarded, AdStep.Clicked) => $"OnRewardedVideoOnAdClickedEvent: Placement {notice.Placement}, AdInfo {notice.Ad}",
        (AdKind.Rewarded, AdStep.Rewarded) => $"OnRewardedVideoOnAdRewardedEvent: Placement {notice.Placement}, AdInfo {notice.Ad}",
        (AdKind.Rewarded, AdStep.ShowFailed) => $"OnRewardedVideoOnAdShowFailedEvent: Error {notice.Error}, AdInfo {notice.Ad}",
        (AdKind.Rewarded, AdStep.Closed) => $"OnRewardedVideoOnAdClosedEvent: AdInfo {notice.Ad}",
        (AdKind.Interstitial, AdStep.Ready) => $"OnInterstitialOnAdReadyEvent: AdInfo {notice.Ad}",
        (AdKind.Interstitial, AdStep.LoadFailed) => $"OnInterstitialOnAdLoadFailedEvent: Error {notice.Error}",
        (AdKind.Interstitial, AdStep.Opened) => $"OnInterstitialOnAdOpenedEvent: {notice.Ad}",
        (AdKind.Interstitial, AdStep.Clicked) => $"OnInterstitialOnAdClickedEvent: Placement AdInfo {notice.Ad}",
        (AdKind.Interstitial, AdStep.ShowSucceeded) => $"OnInterstitialOnAdShowSucceededEvent: AdInfo {notice.Ad}",
        (AdKind.Interstitial, AdStep.ShowFailed) => $"OnInterstitialOnAdShowFailedEvent: Error {notice.Error}, AdInfo {notice.Ad}",
        (AdKind.Interstitial, AdStep.Closed) => $"OnInterstitialOnAdClosedEvent: AdInfo {notice.Ad}",
        _ => $"{notice}",
    };

    /// <summary>
    /// Translates the network's type into the one that IAdsService exposes, so that listeners don't
    /// depend on the network; Format becomes Unit.
    /// </summary>
    private void OnImpressionDataReadyEvent(AdImpression impression)
    {
        logger.LogInfo($"OnImpressionDataReadyEvent: data {impression}");
        ImpressionDataReady.Raise(new AdImpressionData(impression.Revenue, impression.Network, impression.Placement, impression.Format));
    }

    /// <summary>The progress of the present advertisement.</summary>
    private sealed class AdShowStatus
    {
        public bool Rewarded;
        public bool Closed;
        /// <summary>
        /// Empty as long as nothing has failed; ShowAsync takes any other text as the end of the
        /// show.
        /// </summary>
        public string Error = "";
    }
}
