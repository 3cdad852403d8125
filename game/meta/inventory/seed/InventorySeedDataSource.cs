namespace Vortane.Meta.Features.Inventory.Seed;

/// <summary>Remembers that the player has got what a new one gets.</summary>
public sealed class InventorySeedDataSource(IOnlineData data)
{
    public const string DataKey = "InventorySeedInstalled";

    /// <summary>Nothing else is ever written there, so what can't be read any more means the same.</summary>
    public async Task<bool> IsSeedInstalledAsync() => (await data.Load(DataKey)).Count > 0;

    public Task InstallSeedAsync() => data.SaveAsync(DataKey, true);
}
