namespace Vortane.Core.Network.Server;

/// <summary>Brings the heroes of players into the battle.</summary>
public interface IUnitSpawnFacade
{
    void SpawnUnitForConnection(Peer connection, IReadOnlyPlayer player, HeroDto heroDto);

    /// <summary>Takes a connection's units out of the battle's collections. They are not destroyed.</summary>
    void UnspawnUnitForConnection(Peer conn);
}
