/*
 * Answers each kill request with a log line only; units stay untouched.
 */
namespace Vortane.Core;

/// <summary>Nobody can die yet.</summary>
public sealed class ServerKillService(World world)
{
    public void KillEnemies() => world.Log.Info("Killed all Enemies");

    public void KillPlayers() => world.Log.Info("Killed all Players");
}
