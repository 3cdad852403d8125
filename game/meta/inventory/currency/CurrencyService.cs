/*
 * Checks and changes balances held in the storage, and raises events about them. Add and Deduct
 * validate first, then store the new balance, and only then raise the event for the amount
 * followed by Changed, so handlers already read the new value. Nothing is written online here: the
 * storage marks the currency as changed, and the sync service picks it up.
 */
namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>
/// The player's balances. To have a change reported, register a placement with <see cref="CurrencyPlacements"/> right
/// before it, with no await in between.
/// </summary>
public sealed class CurrencyService(ILogger<CurrencyService> logger, CurrencyStorage storage)
{
    /// <summary>The identifier and the requested amount.</summary>
    public event Action<string, long>? Added;

    /// <inheritdoc cref="Added"/>
    public event Action<string, long>? Deducted;

    /// <summary>The identifier and the new balance.</summary>
    public event Action<string, long>? Changed;

    public IReadOnlyDictionary<string, CurrencyConfig> Configs { get; private set; } = new Dictionary<string, CurrencyConfig>();

    public void Init(IReadOnlyDictionary<string, CurrencyConfig> currencyConfigs) => Configs = currencyConfigs;

    /// <summary>
    /// Throws for an identifier without a config, while a known currency without a balance gives a
    /// count of 0.
    /// </summary>
    public CurrencyModel Get(string id) => new(Configs[id], storage.Get(id));

    /// <summary>
    /// Evaluated lazily over the live storage, so take a copy before adding a currency that has no
    /// entry yet.
    /// </summary>
    public IEnumerable<CurrencyModel> GetAll() => storage.Select(balance => new CurrencyModel(Configs[balance.Key], balance.Value));

    public bool HasEnough(string id, long count)
    {
        ThrowIfNegative(count);
        return storage.Get(id) >= count;
    }

    public bool HasEnough(IPrice price) => HasEnough(price.CurrencyId, price.Count);

    /// <summary>
    /// An empty list of prices counts as affordable.
    /// </summary>
    public bool HasEnough(IPricing pricing) => Array.TrueForAll(pricing.Prices, HasEnough);

    public void Add(string id, long count)
    {
        ThrowIfNegative(count);
        var balance = storage.Get(id);
        // Caps the sum instead of overflowing. With a balance 3 below the maximum and a count of
        // 10, the balance exceeds the maximum minus 10, so it becomes the maximum. Added still
        // reports 10.
        balance = balance > long.MaxValue - count ? long.MaxValue : balance + count;
        logger.LogInfo($"Adding {count}x currency '{id}', now at {balance}");
        storage.Set(id, balance);
        Added.Raise(id, count);
        Changed.Raise(id, balance);
    }

    public void Deduct(string id, long count)
    {
        ThrowIfNegative(count);
        var balance = storage.Get(id);
        // Thrown before anything is stored or raised, so a failed deduction leaves the balance as
        // it was.
        if (balance < count)
            throw new ArgumentException($"Not enough '{id}' to deduct '{count}', actual balance '{balance}'");
        balance -= count;
        logger.LogInfo($"Deducting {count}x currency '{id}', now at '{balance}'");
        storage.Set(id, balance);
        Deducted.Raise(id, count);
        Changed.Raise(id, balance);
    }

    public void Deduct(IPrice price) => Deduct(price.CurrencyId, price.Count);

    private static void ThrowIfNegative(long count)
    {
        if (count < 0)
            throw new ArgumentOutOfRangeException(nameof(count), "Value must be greater or equal to zero.");
    }
}
