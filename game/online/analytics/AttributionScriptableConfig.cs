/*
 * Holds the credentials the service starts with and the authored list that turns an event key into
 * a token. AttributionAnalytics reads both.
 */
namespace Vortane.Infrastructure.Services.Analytics.AttributionIntegration;

/// <summary>The application's keys at the first attribution service, and the events that are sent there.</summary>
public sealed class AttributionScriptableConfig : ScriptableConfig
{
    [Authored] private AttributionCredentialsConfigData _defaultCredentials = new();
    [Authored] private AttributionCredentialsConfigData _androidCredentials = new();
    [Authored] private AttributionCredentialsConfigData _iosCredentials = new();
    /// <summary>
    /// Order matters: the first matching pair wins, so a pair with requirements has to precede one
    /// with the same key and none.
    /// </summary>
    [Authored] private KeyTokenPair[] _keyTokenPairs = [];

    public AttributionCredentialsConfigData Credentials => _androidCredentials;

    /// <summary>
    /// Returns false with a null token when no pair matches, and the event is then skipped.
    /// </summary>
    public bool TryGetKey(string key, IReadOnlyDictionary<string, object?> parameters, [NotNullWhen(true)] out string? token) =>
        (token = KeyTokenPair.Find(_keyTokenPairs, key, parameters)) is not null;
}

public sealed class AttributionCredentialsConfigData
{
    [Authored] public string AppId = "";
    [Authored] public string DevKey = "";
}
