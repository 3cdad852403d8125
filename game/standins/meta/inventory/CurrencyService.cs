/*
 * Keeps balances in memory, starting with the configured energy as the only currency. Any other id
 * makes Get and Deduct throw.
 */
namespace Vortane.Core;

public sealed record CurrencyModel(string Id, long Count);

/// <summary>Balances of this run: enough for a good number of battles.</summary>
public sealed class CurrencyService(IConfigAccessor<EnergyConfig> energy)
{
    private readonly Dictionary<string, long> _balances = new() { [energy.Config.CurrencyId] = energy.Config.StartEnergy };

    public CurrencyModel Get(string id) => new(id, _balances[id]);

    public void Deduct(string id, int count)
    {
        // A negative count would add to the balance. Deducting exactly what is left is allowed and
        // leaves 0.
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        if (_balances[id] < count)
            throw new ArgumentException($"Not enough '{id}' to deduct '{count}', actual balance '{_balances[id]}'");
        _balances[id] -= count;
    }
}
