namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>
/// Hands the start balances to the inventory on this machine. There is no moment of granting them: a balance that was
/// never written is the one from there, also of a currency that comes later.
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
