namespace Vortane.Infrastructure.Services.Analytics;

/// <summary>
/// The base of all analytics services. It catches and logs all their failures, so that no start, purchase or battle
/// fails because of analytics.
/// </summary>
public abstract class GuardedAnalytics(ILogger logger) : IAnalytics
{
    protected ILogger Logger { get; } = logger;

    public async Task InitializeAsync()
    {
        try
        {
            await StartAsync();
        }
        catch (Exception failure)
        {
            LogFailure(failure);
        }
    }

    public void SendCustomEvent(string key, IReadOnlyDictionary<string, object?> parameters) => Guard(() => Send(key, parameters));

    public void SendAdRevenue(AdImpressionData data) => Guard(() => SendRevenue(data));

    public void SetLifeTime(float value) => Guard(() => ApplyLifeTime(value));

    protected abstract Task StartAsync();

    protected abstract void Send(string key, IReadOnlyDictionary<string, object?> parameters);

    protected virtual void SendRevenue(AdImpressionData data)
    {
    }

    protected virtual void ApplyLifeTime(float value)
    {
    }

    /// <summary>Starts the service without waiting for it: it may take long to answer, or never do so.</summary>
    protected Task StartUnawaited(Func<Task> start)
    {
        Guarded().Forget();
        return Task.CompletedTask;

        async Task Guarded()
        {
            try
            {
                await start();
            }
            catch (Exception failure)
            {
                Logger.LogWarning($"The service has not started: {failure.Message}");
            }
        }
    }

    /// <summary>Converts all values to texts; null becomes an empty text.</summary>
    protected static Dictionary<string, object?> AsTexts(IReadOnlyDictionary<string, object?> parameters) =>
        parameters.ToDictionary(parameter => parameter.Key, object? (parameter) => parameter.Value?.ToString() ?? "");

    private void Guard(Action send)
    {
        try
        {
            send();
        }
        catch (Exception failure)
        {
            LogFailure(failure);
        }
    }

    private void LogFailure(Exception failure) => Logger.LogWarning($"The service failed and the game goes on: {failure.Message}");
}
