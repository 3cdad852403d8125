namespace Vortane.Core;

/// <summary>Gives each joining player a unit, or the one back that he has left.</summary>
public sealed class ServerMediator(BattleComponentRoster roster, IObjectCollection<uint, UnitNetwork> units, PlayersSpawnArea spawnArea, Container container) : IDisposable
{
    public void InitializeConnection(Peer connection, PlayerDto player, HeroDto hero)
    {
        var server = World.Current.Network.Server;
        var unit = units.FirstOrDefault(unit => unit.PlayerId == player.Id);
        if (unit is null)
        {
            unit = container.Copy(roster.UnitNetworkTemplate, pose: Pose.At(spawnArea.Next()));
            unit.Init(player.Id, hero.Config);
        }

        server.SetPlayer(connection, unit.NetObject);
        server.Spawn(unit.NetObject, connection);
        units.Add(unit.NetId, unit);
    }

    public void DeinitializeConnection(Peer connection) => connection.Player?.Get<UnitNetwork>()?.Stop();

    public void Dispose() { }
}
