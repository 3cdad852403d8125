/*
 * Does its work when Cheat calls CheatExecuting, after a key press or a client's command, through
 * the injected service.
 */
namespace Vortane.Core.Cheating;

/// <summary>Every bot dies at once.</summary>
public sealed class KillEnemiesCheat : Cheat
{
    private ServerKillService _killService = null!;

    [Inject]
    public void ComponentConstructor(ServerKillService killService) => _killService = killService;

    protected override void CheatExecuting() => _killService.KillEnemies();
}
