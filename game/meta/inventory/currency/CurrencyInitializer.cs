/*
 * Joins the loaded currency configs with the stored balances and fills the storage and the service
 * before syncing starts. A balance without a config is dropped, since the service looks up a
 * config for each balance it lists.
 */
namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>Loads the currencies and the player's balances.</summary>
public sealed class CurrencyInitializer(
    CurrencyService service,
    CurrencyStorage storage,
    CurrencyRepository repository,
    CurrencyStorageSyncService syncService,
    World world,
    ILogger<CurrencyInitializer> logger,
    string currencyLabel)
{
    public async Task InitializeAsync()
    {
        // Identifiers must be unique, as ToDictionary throws on a duplicate.
        var configs = (await world.Content.LoadLabel<CurrencyConfig>(currencyLabel)).ToDictionary(config => config.Id);
        logger.LogInfo($"Loaded {configs.Count} currency item configs");
        var balances = new Dictionary<string, long>();
        await foreach (var currency in repository.GetAllAsync())
        {
            // The program never stores values below 0, but anybody with access to the file can.
            if (configs.ContainsKey(currency.Id))
                balances[currency.Id] = Math.Max(currency.Count, 0);
        }

        logger.LogInfo($"Extracted {balances.Count} currencies from player economies");
        // Init marks nothing as changed, so a stored -5 is held as 0 but not written back by this.
        storage.Init(balances);
        service.Init(configs);
        syncService.StartSync();
    }
}
