namespace Vortane.Core.Network.Server;

/// <summary>The unit stays where it was left, but no longer takes part in the battle.</summary>
public sealed class UnspawnUnitStrategy(IUnitSpawnFacade spawnFacade) : IConnectionDeinitializationStrategy
{
    public void Execute(Peer connection) => spawnFacade.UnspawnUnitForConnection(connection);
}
