namespace Vortane.Core.Network.Server;

/// <summary>It stands where it was left, and nobody counts it any more.</summary>
public sealed class UnspawnUnitStrategy(IUnitSpawnFacade spawnFacade) : IConnectionDeinitializationStrategy
{
    public void Execute(Peer connection) => spawnFacade.UnspawnUnitForConnection(connection);
}
