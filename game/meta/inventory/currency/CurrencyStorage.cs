using System.Collections;

namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>The player's balances, and which of them are still to be written.</summary>
public sealed class CurrencyStorage : IEnumerable<KeyValuePair<string, long>>
{
    private Dictionary<string, long> _currencies = [];

    public HashSet<string> Changes { get; } = [];

    /// <summary>Loading does not count as a change.</summary>
    public void Init(Dictionary<string, long> currencies) => _currencies = currencies;

    /// <summary>0 where there is none.</summary>
    public long Get(string id) => _currencies.GetValueOrDefault(id);

    public void Set(string id, long count)
    {
        _currencies[id] = count;
        Changes.Add(id);
    }

    public IEnumerator<KeyValuePair<string, long>> GetEnumerator() => _currencies.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
