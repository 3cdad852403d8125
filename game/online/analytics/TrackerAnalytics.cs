/*
 * Translates events into tokens through its config and sends those that have one, with their
 * parameters as texts. It also stores the player's lifetime as a property at the service. Failures
 * end in the base class's log.
 */
namespace Vortane.Infrastructure.Services.Analytics.Tracker;

/// <summary>Sends the events with a token to the second attribution service.</summary>
public sealed class TrackerAnalytics(
    IConfigAccessor<TrackerScriptableConfig> config, ILogger<TrackerAnalytics> logger, Func<string, ITelemetry> telemetry) : GuardedAnalytics(logger)
{
    public const string LifeTimeUserPropertyKeyName = "lifeTimeInHours";

    private readonly TrackerScriptableConfig _config = config.Config;
    private readonly ITelemetry _service = telemetry("tracker");

    /// <summary>The service's identifier of this device.</summary>
    public string AdId { get; private set; } = "";

    /// <summary>
    /// The start is not awaited, so AdId stays empty until the service answers, and for good if the
    /// start fails.
    /// </summary>
    protected override Task StartAsync() => StartUnawaited(async () => AdId = await _service.Start(new Dictionary<string, string>
    {
        ["ApiToken"] = _config.Credentials.ApiToken,
        ["Environment"] = _config.Environment.ToString(),
    }));

    protected override void Send(string key, IReadOnlyDictionary<string, object?> parameters)
    {
        if (!_config.TryGetKey(key, parameters, out var token))
            return;
        Logger.LogInfo($"Tracking event {token} ({key})");
        _service.Send(token, AsTexts(parameters));
    }

    /// <summary>
    /// Set as a property under a fixed name instead of being sent as an event, so it needs no
    /// token.
    /// </summary>
    protected override void ApplyLifeTime(float value) => _service.Set(LifeTimeUserPropertyKeyName, $"{value}");
}
