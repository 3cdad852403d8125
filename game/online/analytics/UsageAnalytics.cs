/*
 * Reports under the events' own keys, without a token list, and turns ad revenue into an event of
 * its own. Starting sets the player's identifier, requests the advertising identifier and then
 * launches the service without waiting for it. The two identifiers exposed here are filled in by
 * their own callbacks, so either may still be empty after initialisation.
 */
namespace Vortane.Infrastructure.Services.Analytics.Usage;

/// <summary>Sends every event and the revenue of advertisements to the usage analytics service.</summary>
public sealed class UsageAnalytics(
    ILogger<UsageAnalytics> logger, IPlayerIdStorage playerIdStorage, IDevice device, Func<string, ITelemetry> telemetry) : GuardedAnalytics(logger)
{
    private readonly ITelemetry _service = telemetry("usage");

    /// <summary>The platform's advertising identifier.</summary>
    public string DeviceId { get; private set; } = "";

    /// <summary>The service's identifier of this device.</summary>
    public string UsageId { get; private set; } = "";

    protected override Task StartAsync()
    {
        Logger.LogInfo("Setting and querying the player's identifiers");
        // The player's identifier is set before the start is launched; a player who has none yet
        // is sent as an empty text.
        _service.Set("userProfileId", playerIdStorage.PlayerId ?? "");
        device.RequestAdvertisingId(id => DeviceId = id);
        return StartUnawaited(async () => UsageId = await _service.Start(new Dictionary<string, string>
        {
            [nameof(UsageAnalyticsConstants.ApiKey)] = UsageAnalyticsConstants.ApiKey,
            [nameof(UsageAnalyticsConstants.SessionTimeout)] = $"{UsageAnalyticsConstants.SessionTimeout}",
            [nameof(UsageAnalyticsConstants.RevenueAutoTrackingEnabled)] = $"{UsageAnalyticsConstants.RevenueAutoTrackingEnabled}",
            [nameof(UsageAnalyticsConstants.LocationTracking)] = $"{UsageAnalyticsConstants.LocationTracking}",
            [nameof(UsageAnalyticsConstants.FirstActivationAsUpdate)] = $"{UsageAnalyticsConstants.FirstActivationAsUpdate}",
            [nameof(UsageAnalyticsConstants.CrashReporting)] = $"{UsageAnalyticsConstants.CrashReporting}",
        }));
    }

    protected override void Send(string key, IReadOnlyDictionary<string, object?> parameters) => _service.Send(key, AsTexts(parameters));

    protected override void SendRevenue(AdImpressionData data)
    {
        // An impression without a revenue sends nothing, while a revenue of 0 is still sent. The
        // amount goes out unconverted and labelled "USD".
        if (data.Revenue is { } revenue)
            _service.Send("adRevenue", new Dictionary<string, object?> { ["amount"] = revenue, ["currency"] = "USD" });
    }
}
