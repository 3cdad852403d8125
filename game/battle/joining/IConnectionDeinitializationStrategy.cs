namespace Vortane.Core.Network.Server;

/// <summary>Decides what happens to the unit of a client that has left.</summary>
public interface IConnectionDeinitializationStrategy
{
    void Execute(Peer connection);
}
