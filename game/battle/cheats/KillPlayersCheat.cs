/*
 * Leaves keys, commands and the developer-mode check to Cheat, and only passes CheatExecuting on
 * to the injected service.
 */
namespace Vortane.Core.Cheating;

/// <summary>Every player dies at once.</summary>
public sealed class KillPlayersCheat : Cheat
{
    private ServerKillService _killService = null!;

    [Inject]
    public void ComponentConstructor(ServerKillService killService) => _killService = killService;

    protected override void CheatExecuting() => _killService.KillPlayers();
}
