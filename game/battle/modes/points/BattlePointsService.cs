/*
 * Adds the same points for one wave to each player in the collection and logs the new totals.
 * Without an active server it only warns. UnitBattlePointsState adds the wave's index as a new
 * key, so call this once for each wave.
 */
namespace Vortane.Core.Features.BattlePoints.Server;

/// <summary>Gives all heroes their points for a wave.</summary>
public sealed class BattlePointsService(PlayerCollectionDecorator players, World world)
{
    private const string LogTag = "BattlePointsService";

    public void AddBattlePointsToAllPlayers(int waveIndex, int points)
    {
        if (!world.Network.ServerActive)
        {
            world.Log.Warning($"{nameof(AddBattlePointsToAllPlayers)} only works while a server is active. Nothing was done.", LogTag);
            return;
        }

        foreach (var player in players.Values)
        {
            var state = player.UnitNetworkState.BattlePoints;
            // Has to come before the log, whose total then includes these points: 30 from earlier
            // waves and 20 now are logged as 50.
            state.ServerAdd(waveIndex, points);
            world.Log.Info(
                $"Added {points} battle points to player {player.UnitNetworkState.PlayerName} with network id - {player.NetId}. WaveIndex - {waveIndex}Total battle points - {state.Total}",
                LogTag);
        }
    }
}
