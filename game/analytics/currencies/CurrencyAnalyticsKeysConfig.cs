/*
 * Holds the authored pairs of currency identifier and report name, and turns them into a lookup.
 */
namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>Which currencies are reported, and under which names.</summary>
public sealed class CurrencyAnalyticsKeysConfig : Asset
{
    [Authored] private CurrencyKey[] _keys = [];

    /// <summary>
    /// Each identifier may occur once; ToDictionary throws on a duplicate or a null one.
    /// </summary>
    public Dictionary<string, string> GetStepNamesDictionary() => _keys.ToDictionary(entry => entry.currencyId, entry => entry.key);

    public sealed class CurrencyKey
    {
        [Authored] public string currencyId = null!;
        [Authored] public string key = null!;
    }
}
