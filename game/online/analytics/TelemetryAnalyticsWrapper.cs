namespace Vortane.Infrastructure.Services.Analytics.Telemetry;

/// <summary>
/// Sends every event to the app analytics service, with numbers as numbers. Before the service has started, nothing is
/// sent.
/// </summary>
public sealed class TelemetryAnalyticsWrapper(ILogger<TelemetryAnalyticsWrapper> logger, Func<string, ITelemetry> telemetry) : GuardedAnalytics(logger)
{
    private readonly ITelemetry _service = telemetry("app");

    public bool IsActive { get; private set; }

    /// <summary>The service's identifier of this installation.</summary>
    public string Id { get; private set; } = "";

    protected override async Task StartAsync()
    {
        try
        {
            Id = await _service.Start();
            IsActive = true;
            Logger.LogInfo("All dependencies of the service are resolved");
        }
        catch (Exception failure)
        {
            Logger.LogError($"Could not resolve all dependencies of the service: {failure.Message}");
        }
    }

    protected override void Send(string key, IReadOnlyDictionary<string, object?> parameters)
    {
        if (!IsActive)
            return;
        var sent = new Dictionary<string, object?>();
        foreach (var (name, value) in parameters)
        {
            if (TryAddParameter(value) is { } parameter)
                sent[name] = parameter;
            else
                Logger.LogWarning($"The parameter '{name}' of type '{value?.GetType().Name}' with the value '{value}' can't be sent");
        }

        _service.Send(key.Replace('.', '_'), sent);
    }

    /// <summary>The service supports texts and two types of numbers; for anything else this returns null.</summary>
    private static object? TryAddParameter(object? value) => value switch
    {
        int number => (long)number,
        float number => (double)number,
        long or double or string => value,
        _ => null,
    };
}
