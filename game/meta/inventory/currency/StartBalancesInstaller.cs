namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>
/// Passes the start balances to the inventory on this machine. They are never granted as such: a balance that was never
/// written is read as its start balance, also for a currency that is added later.
/// </summary>
public sealed class StartBalancesInstaller : SceneInstaller
{
    [Authored] private StartBalancesConfig _config = null!;

    public override void Install(Container container)
    {
        if (container.TryResolve<LocalInventory>() is { } inventory)
            inventory.StartBalances = _config.Balances.ToDictionary(balance => balance.CurrencyId, balance => balance.Count);
    }
}
