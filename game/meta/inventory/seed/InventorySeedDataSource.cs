namespace Vortane.Meta.Features.Inventory.Seed;

/// <summary>Stores that the player has received the first items.</summary>
public sealed class InventorySeedDataSource(IOnlineData data)
{
    public const string DataKey = "InventorySeedInstalled";

    /// <summary>Nothing else is ever written there, so even an unreadable record means that it was done.</summary>
    public async Task<bool> IsSeedInstalledAsync() => (await data.Load(DataKey)).Count > 0;

    public Task InstallSeedAsync() => data.SaveAsync(DataKey, true);
}
