/*
 * Checks that modifications added to a unit on the server reach its clients, including one that
 * joins later. The constructor builds a template and the server; Join adds a client, registers the
 * template with it and gives it a unit of its own. The test then changes a unit inside the
 * server's Run and waits until the text from Seen, which lists a client's modifications in order,
 * is as expected.
 */
using Engine.Tests;
using static Vortane.Meta.Features.Inventory.Hero.Service.Properties.UnitProperty;
using static Vortane.Meta.Features.Inventory.Hero.Service.Properties.UnitPropertyOp;

namespace Vortane.Tests.Battle;

public sealed class SyncedModificationTests : IDisposable
{
    private readonly TestNet _net = new();
    private readonly SceneObject _template = SceneObject.Template("unit");
    private readonly TestPeer _server;

    public SyncedModificationTests()
    {
        // The clients register this same template in Join, so that they can build copies of what
        // the server spawns.
        _template.Add<NetObject>().AssetId = 1;
        _template.Add<UnitNetworkPropertyModifications>();
        _server = _net.AddServer(peer => UnitPropertyModificationSerializer.AddCodec(peer.World));
    }

    public void Dispose() => _net.Dispose();

    [Fact]
    public void EverybodyCountsWithThem()
    {
        var unit = Spawn();
        var early = Join();
        var thick = new UnitPropertyModification(Add, Defense, 10);
        _server.Run(() =>
        {
            unit.AddModification(thick);
            unit.AddModification(thick);
            // It is created as a portion, but the expected text shows Units: multiplying has no
            // portions of its own.
            unit.AddModification(new(Multiply, Defense, 2, UnitPropertyMeasure.Portion));
            // Equal modifications are kept separately. Of the two that add 10, one removal takes
            // one away, and the other goes further below. Removing one that is not there returns
            // false.
            Assert.True(unit.RemoveModification(thick));
            Assert.False(unit.RemoveModification(new(Add, Health, 1)));
        });
        _net.RunUntil(() => Seen(early) == "Add 10 Defense Units, Multiply 2 Defense Units");
        var late = Join();
        Assert.Equal(Seen(early), Seen(late));

        _server.Run(() => unit.RemoveModification(thick));
        _net.RunUntil(() => Seen(early) == "Multiply 2 Defense Units" && Seen(late) == Seen(early));

        string Seen(TestPeer peer) => string.Join(", ", peer.Network.Client.Objects[unit.NetId]!.Get<UnitNetworkPropertyModifications>()!.Modifications.GetModifications(Defense));
    }

    private UnitNetworkPropertyModifications Spawn(Peer? owner = null)
    {
        var unit = _server.World.Copy(_template.Get<UnitNetworkPropertyModifications>()!);
        _server.Run(() =>
        {
            // An owned unit becomes the owner's player before it is spawned. Without an owner it
            // is just an object of the server.
            if (owner is not null)
                _server.Network.Server.SetPlayer(owner, unit.NetObject);
            _server.Network.Server.Spawn(unit.NetObject, owner);
        });
        return unit;
    }

    /// <summary>A client with its own unit, which therefore sees all others.</summary>
    private TestPeer Join()
    {
        var client = _net.AddClient(peer => UnitPropertyModificationSerializer.AddCodec(peer.World));
        client.Network.Client.Register(_template.Get<NetObject>()!);
        // The old count is needed to notice the new connection. Once it has grown, the newest peer
        // is the last in the list and receives the unit.
        var before = _server.Network.Server.Peers.Count;
        _net.RunUntil(() => _server.Network.Server.Peers.Count > before && client.Network.Client.IsConnected);
        Spawn(_server.Network.Server.Peers[^1]);
        _net.RunUntil(() => client.Network.Client.Player is not null);
        return client;
    }
}
