namespace Vortane.Meta.Features.Inventory.Seed;

/// <summary>Remembers that the player has got what a new one gets.</summary>
public sealed class InventorySeedDataSource(IOnlineData data)
{
    public const string DataKey = "InventorySeedInstalled";

    public Task<bool> IsSeedInstalledAsync() => data.LoadOrSetAsideAsync<bool>(DataKey);

    public Task InstallSeedAsync() => data.SaveAsync(DataKey, true);
}
