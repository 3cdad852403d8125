namespace Vortane.Infrastructure.Services.Analytics.Cloud;

/// <summary>
/// Sends every event to the analytics of the online game services. It is not bound anywhere: a program that needs it
/// has to add it to the others.
/// </summary>
public sealed class CloudAnalytics(
    IPlayerIdStorage playerIdStorage, IOnlineCore online, Vortane.Core.Preferences preferences, ILogger<CloudAnalytics> logger, Func<string, ITelemetry> telemetry)
    : GuardedAnalytics(logger)
{
    private readonly ITelemetry _service = telemetry("cloud");

    protected override async Task StartAsync()
    {
        _service.Set("externalUserId", playerIdStorage.PlayerId ?? "");
        await online.Start(preferences.Environment);
    }

    protected override void Send(string key, IReadOnlyDictionary<string, object?> parameters) => _service.Send(key, AsTexts(parameters));
}
