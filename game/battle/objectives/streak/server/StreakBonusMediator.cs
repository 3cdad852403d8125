/*
 * Owns the life of streak bonuses on the server, from spawning to destruction. CreateBonus has the
 * factory build one, spawns and registers it, and then listens to its status. An expired bonus
 * goes at once, a collected one after a delay, and Dispose removes the rest. All these paths end
 * in RemoveBonus.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Drops the bonuses of streaks and takes them away.</summary>
public sealed class StreakBonusMediator(
    StreakBonusFactory factory, ILogger<StreakBonusMediator> logger, IObjectCollection<uint, ISharedStreakBonus> bonusCollection) : IDisposable
{
    /// <summary>Seconds for clients to show that it was collected.</summary>
    private const float CollectedTime = 5;

    private readonly CancellationTokenSource _cts = new();
    private readonly NetServer _server = World.Current.Network.Server;

    public void CreateBonus(StreakBonusConfig bonusConfig, NetObject source)
    {
        var bonus = factory.Create(bonusConfig, source);
        _server.Spawn(bonus.Identity);
        bonusCollection.Add(bonus.Identity.NetId, bonus);
        bonus.State.StatusChanged += OnStatusChanged;
        // The status may have been set before the handler was attached, so it is checked once by
        // hand. The bonus must already be registered here, because this call may remove it again.
        OnStatusChanged(bonus.State);
        logger.LogInfo($"Create bonus [netId:{bonus.Identity.NetId}] with [configId:{bonusConfig.Id}] from source [netId:{source.NetId}]");
    }

    public void Dispose()
    {
        _cts.Cancel();
        // Copied first, because RemoveBonus takes entries out of the collection while this loop
        // runs.
        foreach (var bonus in bonusCollection.Values.ToArray())
            RemoveBonus(bonus);
    }

    private void OnStatusChanged(IReadOnlyStreakBonusState state)
    {
        if (state.Status == StreakBonusStatus.Expired)
            RemoveBonus(state.CoreObject);
        else if (state.Status == StreakBonusStatus.Collected)
            RemoveLater(state.CoreObject).Forget();
    }

    private async Task RemoveLater(ISharedStreakBonus bonus)
    {
        await Wait.Seconds(CollectedTime, _cts.Token);
        RemoveBonus(bonus);
    }

    private void RemoveBonus(ISharedStreakBonus bonus)
    {
        // A collected bonus can be removed by another path during its five seconds of waiting; the
        // second call then ends here.
        if (!bonus.Exists() || bonus.Identity is not { } identity)
            return;
        var netId = identity.NetId;
        bonus.State.StatusChanged -= OnStatusChanged;
        bonusCollection.Remove(netId);
        _server.Destroy(identity);
        logger.LogInfo($"Remove bonus [netId:{netId}]");
    }
}
