namespace Vortane.Core.Network.Server;

/// <summary>Takes the unit out of the battle, but leaves it where it is.</summary>
public sealed class UnspawnUnitStrategy(IUnitSpawnFacade spawnFacade) : IConnectionDeinitializationStrategy
{
    public void Execute(Peer connection) => spawnFacade.UnspawnUnitForConnection(connection);
}
