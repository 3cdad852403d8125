namespace Vortane.Infrastructure.Services;

/// <summary>Remembers the backend's environment between runs, so that a change can be noticed.</summary>
public sealed class EnvironmentDataStorage(SavedValues saved)
{
    public const string PrefsKey = "Environment";

    private readonly ILogger _logger = LoggerFactory.CreateLogger<EnvironmentDataStorage>();

    public string LoadEnvironment()
    {
        var environment = saved.GetText(PrefsKey);
        _logger.LogInfo($"Loaded environment '{environment}'");
        return environment;
    }

    public void SetEnvironment(string environment)
    {
        saved.Set(PrefsKey, environment);
        _logger.LogInfo($"Set environment '{environment}'");
    }

    /// <returns>Whether it was another one before.</returns>
    public bool UpdateEnvironment(string environment)
    {
        if (environment == LoadEnvironment())
            return false;
        SetEnvironment(environment);
        return true;
    }
}
