/*
 * Passes an event on only when the config finds a token for its key and parameters, and sends that
 * token in place of the key. The base class catches and logs failures of starting and sending.
 */
namespace Vortane.Infrastructure.Services.Analytics.AttributionIntegration;

/// <summary>Sends the events with a token to the first attribution service.</summary>
public sealed class AttributionAnalytics(
    IConfigAccessor<AttributionScriptableConfig> config, ILogger<AttributionAnalytics> logger, Func<string, ITelemetry> telemetry) : GuardedAnalytics(logger)
{
    private readonly AttributionScriptableConfig _config = config.Config;
    private readonly ITelemetry _service = telemetry("attribution");

    /// <summary>
    /// Returns a completed task at once, so the mediator goes on to the next service and events may
    /// arrive before this one has answered.
    /// </summary>
    protected override Task StartAsync() => StartUnawaited(() => _service.Start(new Dictionary<string, string>
    {
        ["DevKey"] = _config.Credentials.DevKey,
        ["AppId"] = _config.Credentials.AppId,
    }));

    protected override void Send(string key, IReadOnlyDictionary<string, object?> parameters)
    {
        if (!_config.TryGetKey(key, parameters, out var token))
            return;
        Logger.LogInfo($"Sending event {token} ({key})");
        _service.Send(token, AsTexts(parameters));
    }
}
