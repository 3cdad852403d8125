namespace Vortane.Core.Network.Server;

/// <summary>What a client gets that has said who he is.</summary>
public interface IConnectionInitializationStrategy
{
    void Execute(Peer connection, IReadOnlyPlayer player, HeroDto heroDto);
}
