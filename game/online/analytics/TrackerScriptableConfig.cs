/*
 * Supplies the token and environment for starting the service, and the pairs that decide which
 * events it receives and under which token.
 */
namespace Vortane.Infrastructure.Services.Analytics.Tracker;

/// <summary>The application's token at the second attribution service, and the events that are sent there.</summary>
public sealed class TrackerScriptableConfig : ScriptableConfig
{
    [Authored] private TrackerCredentialsConfigData _defaultCredentials = new();
    [Authored] private TrackerCredentialsConfigData _androidCredentials = new();
    [Authored] private TrackerCredentialsConfigData _iosCredentials = new();
    [Authored] private TrackerEnvironment _environment;
    /// <summary>
    /// Searched from the top, and the first pair whose key and requirements all match gives the
    /// token.
    /// </summary>
    [Authored] private KeyTokenPair[] _keyTokenPairs = [];

    public TrackerCredentialsConfigData Credentials => _androidCredentials;

    public TrackerEnvironment Environment => _environment;

    public bool TryGetKey(string key, IReadOnlyDictionary<string, object?> parameters, [NotNullWhen(true)] out string? token) =>
        (token = KeyTokenPair.Find(_keyTokenPairs, key, parameters)) is not null;
}

public sealed class TrackerCredentialsConfigData
{
    [Authored] public string ApiToken = "";
}

/// <summary>
/// The member's name, not its number, is sent when the service starts, so renaming a member changes
/// what the service receives.
/// </summary>
public enum TrackerEnvironment
{
    Sandbox = 0,
    Production = 1,
}
