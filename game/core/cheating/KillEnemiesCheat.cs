namespace Vortane.Core.Cheating;

/// <summary>Every bot dies at once.</summary>
public sealed class KillEnemiesCheat : Cheat
{
    private ServerKillService? _killService;

    /// <summary>A pure client has no kill service.</summary>
    [Inject]
    public void ComponentConstructor(ServerKillService? killService = null) => _killService = killService;

    protected override void CheatExecuting() => _killService?.KillEnemies();
}
