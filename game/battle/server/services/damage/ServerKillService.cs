namespace Vortane.Core.Services;

/// <summary>Kills whole sides, on the server.</summary>
public sealed class ServerKillService(World world, IDamageService damageService, IReadOnlyObjectCollection<uint, UnitNetwork> units)
{
    public void KillPlayers()
    {
        if (CheckServer(nameof(KillPlayers)))
            KillAll(BattleUnitType.Player, "Killed all Players");
    }

    public void KillEnemies()
    {
        if (CheckServer(nameof(KillEnemies)))
            KillAll(BattleUnitType.Bot, "Killed all Enemies");
    }

    /// <summary>Kills a unit; a boss through all its phases.</summary>
    public void KillInstantly(UnitNetwork unit)
    {
        if (!CheckServer(nameof(KillInstantly)))
            return;
        var phases = 0;
        for (var at = unit.UnitNetworkState.UnitConfig; at?.UnitPhaseConfig is not null; at = at.UnitPhaseConfig.UnitConfig)
            phases++;
        do
            damageService.KillInstantly(unit, unit);
        while (!unit.UnitNetworkState.IsDead && phases-- > 0);
        world.Log.Info($"Killed {unit.UnitNetworkState.UnitConfig?.Name}", nameof(ServerKillService));
    }

    private void KillAll(BattleUnitType type, string message)
    {
        // A copy, because a killed unit may leave the battle at once. Units that are already dead are skipped: they
        // would drop everything a second time.
        foreach (var unit in units.Where(unit => !unit.IsDestroyedOrDead && unit.UnitType == type).ToArray())
            KillInstantly(unit);
        world.Log.Info(message, nameof(ServerKillService));
    }

    private bool CheckServer(string operation)
    {
        if (world.Network.ServerActive)
            return true;
        world.Log.Warning($"{operation} only works while a server is active. Nothing was done.", nameof(ServerKillService));
        return false;
    }
}
