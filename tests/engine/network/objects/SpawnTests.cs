/*
 * Tests how networked objects come into being and go: spawning, unspawning, ownership, pooling and
 * objects placed in scenes. A Battlefield supplies server, clients and a soldier template; a test
 * spawns a soldier on the server, looks up the client's copy with On and compares the notes of
 * both. Callbacks in When interrupt the process at a chosen hook, and factories registered on a
 * client stand in for pools.
 */
namespace Engine.Tests;

public sealed class SpawnTests
{
    [Fact]
    public void HostHasOneObjectWithBothRoles()
    {
        using var field = new Battlefield(host: true);
        var spawned = 0;
        // A host's client must use the server's object itself. The factory would count and throw
        // if it were asked for a second one, and the count is checked to be 0 at the end.
        field.Server.Network.Client.Register(field.Template.Get<NetObject>()!, _ => throw new InvalidOperationException($"{++spawned}"));
        var before = field.Spawn();
        Assert.Equal(["server starts"], before.Notes);

        var player = field.Make();
        var flags = (false, false, false);
        // Keeps what the soldier knew about its roles during "server starts"; later notes leave
        // the flags as they are.
        player.When = (soldier, what) => flags = what == "server starts" ? (soldier.IsLocalPlayer, soldier.IsServer, soldier.IsClient) : flags;
        var server = field.Server.Network.Server;
        // Until the local peer has a player, objects start for the server only. This call also
        // gives the soldier spawned earlier its "client starts".
        server.SetPlayer(server.LocalPeer!, player.NetObject);
        Assert.Equal(["server starts", "client starts"], before.Notes);
        field.Spawn(player, server.LocalPeer);

        Assert.Equal((true, true, true), flags);
        Assert.Equal(["server starts", "client starts"], player.Notes);
        Assert.Same(player.NetObject, field.Server.Network.Client.Player);
        Assert.Same(player.NetObject, field.Server.Network.Client.Objects[player.NetId]);
        server.Unspawn(player.NetObject);
        Assert.Equal(["server starts", "client starts", "client stops", "server stops"], player.Notes);
        // An unspawned object keeps its NetId, so being spawned has to be read from IsSpawned and
        // not from the number.
        Assert.Equal((0, true, false), (spawned, player.NetId > 0, player.NetObject.IsSpawned));
    }

    [Fact]
    public void CallsOfTheServerStartFollowTheSpawn()
    {
        using var field = new Battlefield();
        var client = field.Join();
        var soldier = field.Make();
        soldier.When = (_, what) =>
        {
            // The call is made while the object is still being spawned. It must arrive behind the
            // spawn, or the client would have no copy to run it on.
            if (what == "server starts")
                soldier.Shout("born", 1);
        };
        field.Spawn(soldier);
        var copy = field.On(client, soldier);
        field.Net.RunTicks(3);
        // The call is run after "client starts" but before "started", so it does not wait for the
        // copy's first ordinary start.
        Assert.Equal(["client starts", "shout born 1", "started"], copy.Notes);
    }

    /// <summary>The position of the whole object comes with its spawn; a part may have moved, and stand still by now.</summary>
    [Fact]
    public void WhoJoinsLaterSeesAPartWhereItStands()
    {
        using var field = new Battlefield();
        SceneObject.Template("cart", field.Template).Add<NetPose>();
        var soldier = field.Spawn();
        field.Net.RunTicks(3);
        soldier.SceneObject.Find("cart")!.Transform.Position = new(3, 0, 0);
        // Lets the updates of the move pass before anybody is there to receive them. The later
        // client can then learn the part's place only from what it gets on joining.
        field.Net.RunTicks(3);
        var client = field.Join();
        field.Net.RunTicks(3);
        Assert.Equal(new(3, 0, 0), field.On(client, soldier).SceneObject.Find("cart")!.Transform.Position);
    }

    [Theory]
    [InlineData("after he has left", true)]
    [InlineData("before the server has missed him", false)]
    public void WhoComesBackGetsHisOldPlayer(string when, bool hasLeft)
    {
        using var field = new Battlefield();
        var (client, peer) = field.Connect();
        var player = field.Play(peer);
        player.Health = 40;
        field.On(client, player);
        // The number of notes so far; it must not grow when the player object changes hands.
        var (id, starts) = (player.NetId, player.Notes.Count);

        if (hasLeft)
        {
            Leave();
            // The player outlives its connection here: it loses its owner but stays spawned.
            Assert.Null(player.NetObject.Owner);
            Assert.True(player.NetObject.IsSpawned);
        }

        var (again, newPeer) = field.Connect();
        // In the second case the object still belongs to the old connection, so this takes it over
        // from a peer that the server believes to be present.
        field.Server.Network.Server.SetPlayer(newPeer, player.NetObject);
        field.Spawn(player, newPeer);
        var copy = field.On(again, player);
        Assert.Equal((id, 40, true, true), (copy.NetId, copy.Health, copy.IsOwner, copy.IsLocalPlayer));
        // Spawning an object that is already spawned changes its owner without running its start
        // hooks again.
        Assert.Equal(starts, player.Notes.Count);
        // What the game does with the player object of a client that leaves must not happen to this one.
        Assert.True(peer.Player is null, when);
        // The old connection ends after the handover. It must not take the player along, which the
        // command sent by the new owner then proves.
        if (!hasLeft)
            Leave();
        copy.Order("on");
        field.Net.RunUntil(() => player.Notes.Contains("ordered on"));

        void Leave()
        {
            client.Run(client.Manager.StopClient);
            // Waits for the server to have missed the peer, not just for the client to have
            // stopped.
            field.Net.RunUntil(() => !field.Server.Network.Server.Peers.Contains(peer));
        }
    }

    [Fact]
    public void PartsBehindOneThatEndsTheObjectInItsStartNeitherStartNorStop()
    {
        using var field = new Battlefield();
        // The template now has two soldiers. The first one unspawns the object in its start hook,
        // so the second is still waiting for its turn.
        field.Template.Add<Soldier>();
        var client = field.Join();
        var soldier = field.Make();
        soldier.When = (_, what) =>
        {
            if (what == "server starts")
                field.Server.Network.Server.Unspawn(soldier.NetObject);
        };
        field.Spawn(soldier);
        Assert.Equal(["server starts", "server stops"], soldier.Notes);
        // Having had no start, the second soldier gets no stop either.
        Assert.Empty(soldier.SceneObject.GetAll<Soldier>()[1].Notes);
        field.Net.RunTicks(5);
        Assert.Single(client.Network.Client.Objects);
    }

    /// <summary>
    /// The client is stopped at two depths: while the values of a new object are being applied, and
    /// while its start hook runs.
    /// </summary>
    [Theory]
    [InlineData("health 0 -> 5")]
    [InlineData("client starts")]
    public void ClientMayEndWhileItsFirstObjectsStart(string inside)
    {
        using var field = new Battlefield();
        var (client, peer) = field.Connect();
        var copies = new List<Soldier>();
        client.Network.Client.Register(field.Template.Get<NetObject>()!, _ =>
        {
            var copy = client.World.Copy(field.Template.Get<Soldier>()!);
            copy.When = (_, what) =>
            {
                if (what == inside)
                    client.Manager.StopClient();
            };
            // Keeps the copies within reach of the test, since the client's table is empty once it
            // has stopped.
            copies.Add(copy);
            return copy.SceneObject;
        });
        // Written before the peer gets its player, so the value is part of what the client
        // receives with the object.
        field.Spawn().Health = 5;
        field.Server.Network.Server.SetPlayer(peer, field.Spawn().NetObject);
        field.Net.RunUntil(() => !client.Network.ClientActive);
        Assert.Empty(client.Network.Client.Objects);
        Assert.Equal(2, copies.Count);
        // A copy may have been interrupted before its start, in which case both counts are 0. What
        // must not occur is a start without its stop, or the reverse.
        foreach (var copy in copies)
            Assert.Equal(copy.Notes.Count(note => note == "client starts"), copy.Notes.Count(note => note == "client stops"));
    }

    [Fact]
    public void NothingIsSpawnedIntoAServerThatStops()
    {
        using var field = new Battlefield();
        var (soldier, reserve) = (field.Spawn(), field.Make());
        soldier.When = (_, what) =>
        {
            // A hook tries to spawn the reserve while the server is clearing its objects; the
            // attempt must leave nothing behind.
            if (what == "server stops")
                field.Server.Network.Server.Spawn(reserve.NetObject);
        };
        field.Server.Run(field.Server.Manager.StopServer);
        Assert.Empty(field.Server.Network.Server.Objects);
        Assert.False(reserve.NetObject.IsSpawned);
    }

    [Fact]
    public void NobodySeesWhatAPoolDoesBeforeItTakesAnObjectBack()
    {
        using var field = new Battlefield();
        var client = field.Join();
        var soldier = field.Spawn();
        soldier.Health = 10;
        var copy = field.On(client, soldier);
        field.Net.RunUntil(() => copy.Health == 10);

        // Written in the same tick as the unspawn, as a pool does when it resets an object. The
        // copy must not see its health drop to 0 before it ends.
        soldier.Health = 0;
        // Also writes a title from within the stop hooks. A title note on the copy would follow or
        // replace "client stops" as its last note.
        soldier.When = (_, what) => soldier.Title = what;
        field.Server.Network.Server.Unspawn(soldier.NetObject);
        field.Net.RunUntil(() => client.Network.Client.Objects[soldier.NetId] is null);
        Assert.DoesNotContain("health 10 -> 0", copy.Notes);
        Assert.Equal("client stops", copy.Notes.Last(note => note != "destroyed"));
        // Unspawning does not destroy the server's object, so it can be spawned again.
        Assert.True(soldier.Exists());

        // When it is reused it still holds the old values; only those that differ are sent.
        field.Spawn(soldier);
        // The second life gets a new, higher NetId, which keeps it apart from messages meant for
        // the first.
        Assert.True(field.On(client, soldier).NetId > copy.NetId);
    }

    [Fact]
    public void PooledCopyIsUsedAgainBeforeItsOldEndArrives()
    {
        using var field = new Battlefield();
        var (client, peer) = field.Connect();
        var only = client.World.Copy(field.Template.Get<Soldier>()!);
        var returned = 0;
        // A pool with one single copy: it is handed out for each spawn, even while it is still in
        // use, and the second function counts how often it comes back.
        client.Network.Client.Register(field.Template.Get<NetObject>()!, _ => only.SceneObject, _ => returned++);
        // This player is made but not spawned, so the pool is not asked for it and just the two
        // soldiers compete for the copy.
        field.Server.Network.Server.SetPlayer(peer, field.Make().NetObject);

        var first = field.Spawn();
        first.Health = 3;
        var second = field.Make();
        second.Health = 4;
        field.Spawn(second);
        // The copy has changed over to the second soldier although the first one is still spawned
        // on the server.
        field.Net.RunUntil(() => only.NetId == second.NetId);
        field.Server.Network.Server.Unspawn(first.NetObject);
        field.Net.RunTicks(5);
        // The end of the first soldier arrives when its copy already serves the second. It must
        // neither return the copy nor end its new role.
        Assert.Equal((0, true), (returned, only.NetObject.IsSpawned));
        // The client ends the first role itself at the changeover, so starts and stops stay
        // paired.
        Assert.Equal(["client starts", "client stops", "client starts"], only.Notes.Where(note => note.StartsWith("client", StringComparison.Ordinal)));
        Assert.Equal(4, only.Health);
        field.Server.Network.Server.Unspawn(second.NetObject);
        field.Net.RunUntil(() => returned == 1);
    }

    private sealed class Module : NetComponent
    {
        public readonly SyncVar<int> Value = new();
    }

    [Fact]
    public void WhatIsAddedToACopyLaterIsNotNetworked()
    {
        using var field = new Battlefield();
        var client = field.Join();
        var soldier = field.Make();
        // Added to this one object and not to the template, so the client's copy has no such part.
        var module = soldier.SceneObject.Add<Module>();
        field.Spawn(soldier);
        (module.Value.Value, soldier.Health) = (1, 2);
        // Module and soldier change in the same tick. The health must still arrive, undisturbed by
        // a value that has no counterpart on the client.
        field.Net.RunUntil(() => field.On(client, soldier).Health == 2);
        Assert.False(module.IsServer);
        Assert.Same(soldier.NetObject, module.NetObject);
    }

    [Fact]
    public void WhatCannotBeMadeIsLeftOutAndTheRestGoesOn()
    {
        using var field = new Battlefield();
        var (client, peer) = field.Connect();
        var calls = 0;
        // Fails for the first object and then makes ordinary copies, so the lost soldier comes
        // first and the player after it.
        client.Network.Client.Register(field.Template.Get<NetObject>()!, _ => ++calls == 1 ? throw new InvalidOperationException("pool is empty") : client.World.Copy(field.Template));
        client.ExpectError("pool is empty");
        var lost = field.Spawn();
        var player = field.Play(peer);
        field.On(client, player);
        // State and calls for the missing object keep coming. They have to be skipped without
        // spoiling the player's update behind them.
        lost.Health = 9;
        lost.Shout("anybody", 1);
        player.Health = 8;
        field.Net.RunUntil(() => field.On(client, player).Health == 8);
        Assert.Null(client.Network.Client.Objects[lost.NetId]);
    }

    [Fact]
    public void DestroyedObjectIsTakenBackByItself()
    {
        using var field = new Battlefield();
        var client = field.Join();
        var soldier = field.Spawn();
        var copy = field.On(client, soldier);
        soldier.Notes.Clear();
        // Destroyed without a call to Unspawn: the server must notice it, run the stop hook before
        // the destruction and tell the client.
        soldier.SceneObject.Destroy();
        field.Net.RunUntil(() => !copy.Exists());
        Assert.Equal(["server stops", "destroyed"], soldier.Notes);
        Assert.Null(field.Server.Network.Server.Objects[soldier.NetId]);
    }

    [Fact]
    public void SceneObjectsAreMatchedByTheirPlace()
    {
        var roots = new[] { "gate", "bridge", "tower" }.Select(name =>
        {
            var root = SceneObject.Template(name);
            root.Add<NetObject>();
            root.Add<Soldier>();
            return root;
        }).ToArray();
        // An inactive object is not started together with the server, so the tower's notes stay
        // empty.
        roots[2].Active = false;
        var scene = new SceneAsset(roots);

        using var net = new TestNet();
        var server = net.Add("server");
        // The scene is loaded before the server starts, so its objects are there to be started by
        // it.
        server.World.Start(first: scene);
        server.Run(server.Manager.StartServer);
        var (gate, bridge, tower) = (Find(server, "gate"), Find(server, "bridge"), Find(server, "tower"));
        Assert.Equal(["server starts"], gate.Notes);
        Assert.Empty(tower.Notes);
        gate.Health = 5;
        // Ended before a client has joined. That client loads the bridge from its own scene and
        // must find it switched off.
        server.Network.Server.Unspawn(bridge.NetObject);

        var client = net.AddClient();
        client.World.Start(first: scene);
        net.RunUntil(() => client.Network.Client.IsConnected && server.Network.Server.Peers.Count == 1);
        net.RunTicks(5);
        // Connected, but without a player, the client has been told nothing about its scene
        // objects yet.
        Assert.Empty(Find(client, "gate").Notes);

        server.Network.Server.SetPlayer(server.Network.Server.Peers[0], gate.NetObject);
        net.RunUntil(() => client.Network.Client.Player is not null);
        net.Tick();
        // The value set before the client came is applied ahead of the start hooks, so a hook can
        // rely on it.
        Assert.Equal(["health 0 -> 5", "client starts", "started"], Find(client, "gate").Notes);
        Assert.False(Find(client, "bridge").SceneObject.Active);

        // They are removed with their scene, and nothing of them stays in the tables.
        client.World.Scenes.Unload(client.World.Scenes.Active!);
        Assert.Empty(client.Network.Client.Objects);
        // The client has unloaded its gate, yet the server goes on changing its own; the ticks
        // that follow must get by without the object.
        gate.Health = 6;
        net.RunTicks(5);

        // Searches inactive objects too, since tower and bridge would not be found otherwise.
        // Single throws unless exactly one matches.
        static Soldier Find(TestPeer peer, string name) =>
            peer.World.Scenes.All<Soldier>(inactive: true).Single(soldier => soldier.SceneObject.Name == name);
    }
}
