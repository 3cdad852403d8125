namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>
/// Says what a new player has. There is no moment of granting it: a balance that was never written is the one from here,
/// also of a currency that comes later.
/// </summary>
public sealed class StartBalancesInstaller : SceneInstaller
{
    [Authored] private Price[] _balances = [];

    public override void Install(Container container)
    {
        if (container.TryResolve<LocalInventory>() is { } inventory)
            inventory.StartBalances = _balances.ToDictionary(balance => balance.CurrencyId, balance => balance.Count);
    }
}
