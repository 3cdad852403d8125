/*
 * Fans each event, ad revenue and lifetime value out to the injected analytics services.
 * InitializeAsync has to finish first, because events and ad revenue are dropped until it sets the
 * shared flag. The services handle their own failures, so the loops here catch nothing.
 */
namespace Vortane.Infrastructure.Services.Analytics;

/// <inheritdoc/>
public sealed class AnalyticsMediator(
    IAnalytics[] services, ILogger<AnalyticsMediator> logger, IPlayerIdStorage playerIdStorage, Func<string, ITelemetry> telemetry) : IAnalyticsMediator
{
    private readonly ITelemetry _crashReports = telemetry("crashes");
    private bool _isInitialized;

    public async Task InitializeAsync()
    {
        logger.LogInfo("Start initialization");
        foreach (var service in services)
        {
            var name = service.GetType().Name;
            logger.LogInfo($"Initialize {name}");
            // One service starts after another in array order, so a service that waits long here
            // delays the rest and keeps events blocked.
            await service.InitializeAsync();
            logger.LogInfo($"{name} initialized");
        }

        logger.LogInfo("Initialized");
        _isInitialized = true;
        _crashReports.Set("userId", playerIdStorage.PlayerId ?? "");
    }

    public void SendCustomEvent<T>(T eventData) where T : IAnalyticsEventData
    {
        if (!_isInitialized)
            return;
        var key = eventData.Key;
        var parameters = eventData.Parameters;
        // Numbers the parameters from 1 for the log only, such as "1) step: 3 2) mode: duel "; the
        // services get the dictionary itself.
        var text = string.Concat(parameters.Select((parameter, i) => $"{i + 1}) {parameter.Key}: {parameter.Value} "));
        logger.LogInfo($"Analytics event '{key}' with parameters: {text}");
        foreach (var service in services)
            service.SendCustomEvent(key, parameters);
    }

    public void SendAdRevenue(AdImpressionData data)
    {
        if (!_isInitialized)
            return;
        logger.LogInfo("Reporting AdImpression to analytics");
        foreach (var service in services)
            service.SendAdRevenue(data);
    }

    public void SetLifeTime(float value)
    {
        logger.LogInfo($"Set lifeTime: {value}");
        foreach (var service in services)
            service.SetLifeTime(value);
    }
}
