namespace Vortane.Core.Network.Server;

/// <summary>Decides what happens for a client that has sent its player's record.</summary>
public interface IConnectionInitializationStrategy
{
    void Execute(Peer connection, IReadOnlyPlayer player, HeroDto heroDto);
}
