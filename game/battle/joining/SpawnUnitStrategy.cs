/*
 * Passes the client's data on to the spawn facade unchanged; JoiningFeature hands this strategy to
 * TransferControlToPlayerStrategy.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Gives the client a new unit.</summary>
public sealed class SpawnUnitStrategy(IUnitSpawnFacade spawnFacade) : IConnectionInitializationStrategy
{
    public void Execute(Peer connection, IReadOnlyPlayer player, HeroDto heroDto) => spawnFacade.SpawnUnitForConnection(connection, player, heroDto);
}
