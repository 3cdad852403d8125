/*
 * Runs a server and clients together to check what depends on the local player: loot shown to its
 * receiver, objects for the own or for other players, and the notice that the player is there. The
 * player and loot templates are made first, and a client registers what it will receive before the
 * server spawns copies. Join and Play bring a client in and return the server's copy of its
 * player, whose NetId serves as receiver or owner.
 */
using Engine.Tests;

namespace Vortane.Infrastructure.Tests;

public sealed class LootForOneTests : IDisposable
{
    private readonly TestNet _net = new();
    private readonly SceneObject _player = Template("player", 1);
    private readonly SceneObject _loot = Template("loot", 2);
    private readonly TestPeer _server;

    public LootForOneTests()
    {
        _loot.Add<P2PObject>();
        SceneObject.Template("visuals", _loot).Add<P2PTargetLocalPlayerObject>();
        _server = _net.AddServer();
    }

    public void Dispose() => _net.Dispose();

    [Fact]
    public void OnlyItsPlayerSeesIt()
    {
        var (anna, annasPlayer) = Join();
        var (ben, _) = Join();
        P2PObject loot = null!;
        _server.Run(() =>
        {
            loot = _server.World.Copy(_loot.Get<P2PObject>()!);
            // The receiver is set before Spawn, so that clients do not get the loot without one.
            loot.SetData(5, annasPlayer.NetId);
            _server.Network.Server.Spawn(loot.NetObject);
        });
        _net.RunUntil(() => Sees(anna, loot) is not null && Sees(ben, loot) is not null);
        Assert.Equal((true, true, false), (Sees(_server, loot), Sees(anna, loot), Sees(ben, loot)));

        _server.Run(loot.Reset);
        // Reset hides the visuals but keeps the client's copy: a missing copy would give null, not
        // false.
        _net.RunUntil(() => Sees(anna, loot) == false);
        Assert.True(Sees(_server, loot));
    }

    [Fact]
    public void PartsDependOnWhoIsLooking()
    {
        var (anna, annasPlayer) = Join();
        var (ben, _) = Join();
        Assert.Equal((true, false), Show(anna));
        Assert.Equal((false, true), Show(ben));
        // The server counts as somebody else, while a world without a network shows both parts.
        Assert.Equal((false, true), Show(_server));
        using var offline = new World();
        Assert.Equal((true, true), ShowIn(offline));

        (bool Own, bool Others) Show(TestPeer peer)
        {
            var shown = default((bool, bool));
            peer.Run(() => shown = ShowIn(peer.World));
            return shown;
        }

        (bool Own, bool Others) ShowIn(World world)
        {
            var own = new SceneObject(world, "own").Add<LocalPlayerObjectComponent>();
            var others = new SceneObject(world, "others").Add<NonLocalPlayerObjectComponent>();
            // The same id goes to both parts, and their state is read right after, without a tick.
            own.NetId = others.NetId = annasPlayer.NetId;
            return (own.SceneObject.Active, others.SceneObject.Active);
        }
    }

    [Fact]
    public void ListenersHearOfThePlayerOnceEvenWhenOneFails()
    {
        var heard = new List<string>();
        var client = _net.AddClient();
        client.Network.Client.Register(_player.Get<NetObject>()!);
        client.ExpectError("broken");
        // Kept in a variable because removal needs an equal delegate, which a second lambda with
        // the same text would not be.
        Action left = () => heard.Add("left");
        client.Run(() =>
        {
            // This one throws first, to show that the listeners after it are still called.
            LocalPlayerProvider.AddInitializationListener(() => throw new InvalidOperationException("broken"));
            LocalPlayerProvider.AddInitializationListener(left);
            LocalPlayerProvider.AddInitializationListener(() => heard.Add("stayed"));
            LocalPlayerProvider.RemoveInitializationListener(left);
        });
        Play(client);
        _net.RunTicks(2);
        // The player already exists, and a listener added now is not called.
        client.Run(() => LocalPlayerProvider.AddInitializationListener(() => heard.Add("late")));
        _net.RunTicks(2);
        Assert.Equal(["stayed"], heard);
    }

    private static SceneObject Template(string name, uint assetId)
    {
        var template = SceneObject.Template(name);
        template.Add<NetObject>().AssetId = assetId;
        return template;
    }

    /// <summary>
    /// Null while the peer has no copy of the loot, otherwise whether the visuals child is active.
    /// </summary>
    private static bool? Sees(TestPeer peer, P2PObject loot) =>
        (peer.Network.ServerActive ? peer.Network.Server.Objects : peer.Network.Client.Objects)[loot.NetId]?.SceneObject.Children[0].Active;

    private (TestPeer Client, NetObject Player) Join()
    {
        var client = _net.AddClient();
        client.Network.Client.Register(_player.Get<NetObject>()!);
        client.Network.Client.Register(_loot.Get<NetObject>()!);
        return (client, Play(client));
    }

    /// <summary>
    /// No tick may pass between AddClient and this call: if the new peer were already counted in
    /// before, the wait below would not end. Clients join one at a time, since Peers[^1] is taken
    /// to be the newcomer.
    /// </summary>
    private NetObject Play(TestPeer client)
    {
        var server = _server.Network.Server;
        var before = server.Peers.Count;
        _net.RunUntil(() => server.Peers.Count > before && client.Network.Client.IsConnected);
        var player = _server.World.Copy(_player.Get<NetObject>()!);
        _server.Run(() =>
        {
            server.SetPlayer(server.Peers[^1], player);
            server.Spawn(player, server.Peers[^1]);
        });
        _net.RunUntil(() => client.Network.Client.Player is not null);
        return player;
    }
}
