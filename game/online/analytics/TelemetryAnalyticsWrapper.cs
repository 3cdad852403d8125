namespace Vortane.Infrastructure.Services.Analytics.Telemetry;

/// <summary>Tells the app analytics service every event, with numbers as numbers. Until it has started it is told nothing.</summary>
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

    /// <summary>The service knows texts and two kinds of numbers; for anything else it gives none.</summary>
    private static object? TryAddParameter(object? value) => value switch
    {
        int number => (long)number,
        float number => (double)number,
        long or double or string => value,
        _ => null,
    };
}
