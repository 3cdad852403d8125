namespace Vortane.Core.Network.Server;

/// <summary>What becomes of the unit of a client that has left.</summary>
public interface IConnectionDeinitializationStrategy
{
    void Execute(Peer connection);
}
