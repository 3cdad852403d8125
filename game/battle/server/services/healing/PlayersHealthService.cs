/*
 * Heals each player who lacks health, through the healing service, and logs every step. Without an
 * active server it only logs a warning.
 */
namespace Vortane.Core.Services;

/// <summary>Heals all players at once.</summary>
public sealed class PlayersHealthService(World world, PlayerCollectionDecorator players, IHealingService healingService)
{
    /// <summary>On the server.</summary>
    public void RestoreAllPlayersHealth()
    {
        if (!world.Network.ServerActive)
        {
            Log($"{nameof(RestoreAllPlayersHealth)} is for a server, and none is active here. Nothing was done.", world.Log.Warning);
            return;
        }

        Log("Restoring All Players Health...", world.Log.Info);
        foreach (var player in players)
        {
            // The healing service would ignore such a player anyway, but the log below would still
            // name them as restored.
            if (player.UnitNetworkState.IsHealthFull)
                continue;
            // Asking for the maximum is enough from any level: a player at 80 of 200 asks for 200,
            // and Healed reports 200.
            healingService.Heal(new HealingSourceDto(player.UnitNetworkState.MaxHealth, HealingType.Extra), player, player);
            Log($"Restored Health of Player {player.NetId}", world.Log.Info);
        }

        Log("Restored All Players Health", world.Log.Info);
    }

    private static void Log(string message, Action<ReadOnlySpan<char>, string?> write) => write(message, nameof(PlayersHealthService));
}
