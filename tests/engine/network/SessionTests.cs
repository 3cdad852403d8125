/*
 * Tests the life of a network session: starting, authenticating, connecting, refusing, failing and
 * stopping, for servers, clients and hosts. Most tests put peers on one TestNet, give them a
 * NotingManager through Manage, and then advance time by ticks or until a condition holds. Hooks
 * of managers and authenticators, and the tests' message handlers, write into the shared list
 * _notes, so one list shows the order across peers. AssertNotes compares that list and empties it,
 * which makes an assertion cover just what happened since the last clearing. Tests that need
 * spawned soldiers use a Battlefield, which has its own net.
 */
namespace Engine.Tests;

public sealed class SessionTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so net and notes start fresh and
    /// Dispose ends the net after the case.
    /// </summary>
    private readonly TestNet _net = new();
    private readonly List<string> _notes = [];

    public void Dispose() => _net.Dispose();

    internal record struct Welcome(string Mission) : INetMessage;

    private record struct Lobby(string Name) : INetMessage;

    /// <summary>
    /// No test registers a handler for this message; it stands for one that the receiver does not
    /// know what to do with.
    /// </summary>
    private record struct Unheard : INetMessage;

    private sealed class NotingManager : NetManager
    {
        public List<string> Notes = [];
        /// <summary>
        /// Runs after the note has been added, so whatever a callback causes appears behind the
        /// hook that caused it.
        /// </summary>
        public Action<string>? When;

        protected internal override void OnStartServer() => Note("server starts");
        protected internal override void OnStopServer() => Note("server stops");
        /// <summary>
        /// The count is read inside the hook: "1 there" shows that the new peer is already in the
        /// server's list when the hook runs.
        /// </summary>
        protected internal override void OnServerConnect(Peer peer) => Note($"{(peer.IsLocal ? "own client" : "client")} connects, {World.Network.Server.Peers.Count} there");
        protected internal override void OnServerReady(Peer peer) => Note("client is ready");
        /// <summary>
        /// Here the peer is already out of the list but still has its owned objects: a host that
        /// owns one unit notes "client leaves with 1, 0 there".
        /// </summary>
        protected internal override void OnServerDisconnect(Peer peer) => Note($"client leaves with {peer.Owned.Count}, {World.Network.Server.Peers.Count} there");
        protected internal override void OnStartClient() => Note("client starts");
        protected internal override void OnClientConnect() => Note("connected");
        protected internal override void OnClientDisconnect() => Note("disconnected");
        protected internal override void OnClientError(DisconnectReason error, string reason) => Note($"error {error}");

        private void Note(string what)
        {
            Notes.Add(what);
            When?.Invoke(what);
        }
    }

    private sealed class Doorman : Authenticator
    {
        public List<string> Notes = [];
        /// <summary>
        /// While this is null, Enter runs straight through to Accept. A test that sets it holds the
        /// client between the welcome and its acceptance until the task is completed.
        /// </summary>
        public TaskCompletionSource? Loading;

        protected internal override void OnServerAuthenticate(Peer peer)
        {
            Notes.Add("asked");
            // Sent ahead of Accept, so the client has the mission to load before it can accept in
            // turn. Both sides accept for themselves: the server here, the client at the end of
            // Enter.
            peer.Send(new Welcome("harbour"));
            Accept(peer);
        }

        protected internal override void OnStartClient()
        {
            Notes.Add("waits");
            // The welcome comes while the client is not yet accepted, so its handler has to be
            // open before that. Enter is not awaited; the handler returns at its first real wait.
            World.Network.Client.Handle<Welcome>(welcome => Enter(welcome).Forget(), beforeAccept: true);
        }

        protected internal override void OnStopClient() => Notes.Add("waits no more");

        private async Task Enter(Welcome welcome)
        {
            Notes.Add($"loads {welcome.Mission}");
            if (Loading is not null)
                await Loading.Task;
            Accept();
        }
    }

    /// <summary>
    /// Must run before the peer is started. A second call for the same peer adds another manager
    /// and authenticator and makes them current in peer.Manager, while the earlier ones live on in
    /// the world.
    /// </summary>
    private NotingManager Manage(TestPeer peer, bool doorman = true)
    {
        var manager = new SceneObject(peer.World, "network").Add<NotingManager>();
        manager.Notes = _notes;
        if (doorman)
        {
            var authenticator = manager.SceneObject.Add<Doorman>();
            authenticator.Notes = _notes;
            manager.Authenticator = authenticator;
        }

        // Tests reach the manager through the peer, as in client.Manager.StopClient, so from here
        // on that means the new one.
        peer.Manager = manager;
        return manager;
    }

    private void AssertNotes(params string[] expected)
    {
        // Clears only after a match, since a failed assertion throws. Called without arguments, it
        // asserts that nothing has been noted.
        Assert.Equal(expected, _notes);
        _notes.Clear();
    }

    [Fact]
    public void HostGoesThroughItsHooksInOrder()
    {
        var host = _net.Add("host");
        var manager = Manage(host);
        // Sent as soon as the own client is accepted; it reaches the server's handler in the
        // following tick, which is why "hello Ann" is missing from the first tick's notes.
        manager.Authenticator!.Accepted += () => host.Network.Client.Send(new Lobby("Ann"));
        host.Network.Server.Handle<Lobby>((peer, lobby) =>
        {
            _notes.Add($"hello {lobby.Name}");
            var unit = new SceneObject(host.World, "unit").Add<NetObject>();
            host.Network.Server.SetPlayer(peer, unit);
            // Gives the unit to the peer as its owner; this is the one object with which the
            // client leaves at the end.
            host.Network.Server.Spawn(unit, peer);
        });
        host.Run(manager.StartHost);
        Assert.True(host.Network.IsHost);
        AssertNotes("server starts", "waits", "client starts");
        _net.Tick();
        // The first tick carries the own client through connection and authentication. Doorman has
        // no Loading here, so "loads harbour" is followed by acceptance at once.
        AssertNotes("own client connects, 1 there", "asked", "connected", "loads harbour");
        _net.Tick();
        AssertNotes("hello Ann", "client is ready");

        // Hooks may call stop once more; everything stays active until the last of them has run.
        manager.When = what =>
        {
            // Noted before the nested StopHost, so a "True" behind a hook says that server and
            // client were both still active in it.
            _notes.Add($"{host.Network.IsHost}");
            manager.StopHost();
        };
        host.Run(manager.StopHost);
        // The nested stops add no notes of their own. "waits no more" has no "True" behind it
        // because it comes from the Doorman, which does not call When.
        AssertNotes("disconnected", "True", "waits no more", "client leaves with 1, 0 there", "True", "server stops", "True");
        Assert.False(host.Network.ServerActive || host.Network.ClientActive);
        // The unit spawned in the Lobby handler goes with the server.
        Assert.Null(host.World.Scenes.FindByName("unit"));
    }

    [Fact]
    public void RejectedOwnClientLeavesTheServerRunning()
    {
        var host = _net.Add("host");
        var manager = Manage(host);
        host.Run(manager.StartHost);
        _net.RunTicks(2);
        _notes.Clear();
        // Reject by itself runs no hook; the client ends in the next tick, as the empty list
        // before the tick and the three notes after it show.
        manager.Authenticator!.Reject();
        Assert.Empty(_notes);
        _net.Tick();
        AssertNotes("disconnected", "waits no more", "client leaves with 0, 0 there");
        Assert.True(host.Network is { ServerActive: true, ClientActive: false });
        // A further client gets in, so the server is still listening and not just marked as
        // active.
        var client = _net.AddClient();
        _net.RunUntil(() => client.Network.Client.IsConnected);
    }

    [Fact]
    public void WhatComesWhileAClientLoadsWaitsInOrder()
    {
        var server = _net.Add("server");
        Manage(server);
        server.Run(server.Manager.StartServer);
        var client = _net.Add("client");
        var manager = Manage(client);
        var doorman = (Doorman)manager.Authenticator!;
        // Set before Connect, or the client would accept itself as soon as the welcome arrived.
        doorman.Loading = new TaskCompletionSource();
        client.Connect();
        client.Network.Client.Handle<Lobby>(lobby => _notes.Add($"news of {lobby.Name}"));
        _net.RunUntil(() => _notes.Contains("loads harbour"));
        var peer = server.Network.Server.Peers[0];
        peer.Send(new Lobby("one"));
        // A message without a handler stands between the two that count, and must not keep the
        // later one from being delivered.
        peer.Send(new Unheard());
        _net.RunTicks(30);
        // If "one" had been delivered during the thirty ticks, its note would be wiped out here
        // and the count of two below would never be reached.
        _notes.Clear();

        // The tick in which the scenes are loaded takes eight seconds. No client may lose its connection because of it.
        client.World.Tick(8);
        // Completing the task can run the rest of Enter, with its Accept, inside this call, so the
        // client's world is entered around it.
        using (client.World.Enter())
            doorman.Loading.SetResult();
        peer.Send(new Lobby("two"));
        _net.RunUntil(() => _notes.Count == 2);
        AssertNotes("news of one", "news of two");
        Assert.True(client.Network.Client.IsConnected);
    }

    /// <summary>
    /// Two connections of one client are each left in the middle of loading. When the first load
    /// ends, with Accept or with Reject, the second connection must neither be accepted nor ended
    /// by it.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoeverLoadedForALostConnectionHasNoSayInTheNext(bool accepts)
    {
        var server = _net.Add("server");
        server.Run(Manage(server).StartServer);
        var client = _net.Add("client");
        var (first, second) = (Join(), Join());
        _notes.Clear();
        client.Run(accepts ? first.Accept : first.Reject);
        // The client keeps this message while it is unaccepted. An empty list five ticks later
        // shows that the first authenticator has not released it.
        server.Network.Server.Peers[0].Send(new Lobby("Ann"));
        _net.RunTicks(5);
        AssertNotes();
        client.Run(second.Accept);
        _net.RunUntil(() => _notes is ["news of Ann"]);

        Authenticator Join()
        {
            // Stops through the manager of the earlier session, so it has to come before Manage
            // replaces client.Manager.
            if (client.Network.ClientActive)
                client.Run(client.Manager.StopClient);
            var doorman = (Doorman)Manage(client).Authenticator!;
            doorman.Loading = new TaskCompletionSource();
            client.Connect();
            client.Network.Client.Handle<Lobby>(lobby => _notes.Add($"news of {lobby.Name}"));
            // Without this the second Join would find "loads harbour" from the first one and
            // return before the new welcome had come.
            _notes.Clear();
            _net.RunUntil(() => _notes.Contains("loads harbour"));
            return doorman;
        }
    }

    [Fact]
    public void UnacceptedClientMaySayOnlyWhatIsOpenToAll()
    {
        var server = _net.Add("server");
        var manager = Manage(server, doorman: false);
        // Silent never answers, so the server's side of the connection stays unaccepted for the
        // whole test.
        manager.Authenticator = manager.SceneObject.Add<Silent>();
        server.Network.Server.Handle<Welcome>((_, _) => _notes.Add("welcome"), beforeAccept: true);
        server.Network.Server.Handle<Lobby>((_, _) => _notes.Add("lobby"));
        server.Run(manager.StartServer);
        var client = _net.AddClient();
        // The client counts itself as connected although the server has not accepted it; what it
        // may send is decided by the server alone.
        _net.RunUntil(() => client.Network.Client.IsConnected);
        client.Network.Client.Send(new Welcome());
        _net.RunUntil(() => _notes.Contains("welcome"));
        client.Network.Client.Send(new Lobby());
        // Lobby was registered without beforeAccept. Sending it too early costs the client its
        // connection, and the handler is not run.
        _net.RunUntil(() => server.Network.Server.Peers.Count == 0);
        Assert.DoesNotContain("lobby", _notes);
        _net.RunUntil(() => !client.Network.ClientActive);
    }

    [Fact]
    public void DisconnectedClientStillGetsWhatWasSentBefore()
    {
        var server = _net.Add("server");
        server.Run(Manage(server, doorman: false).StartServer);
        var client = _net.AddClient();
        client.Network.Client.Handle<Lobby>(lobby => _notes.Add($"news of {lobby.Name}"));
        _net.RunUntil(() => server.Network.Server.Peers.Count == 1 && client.Network.Client.IsConnected);
        _notes.Clear();
        var peer = server.Network.Server.Peers[0];
        peer.Send(new Lobby("the end"));
        peer.Disconnect();
        // Comes after Disconnect and must be dropped, whereas "the end" still has to go out.
        peer.Send(new Lobby("nothing"));
        AssertNotes();
        // Ticks the server's world alone. The hook for the leaving client runs in this tick and
        // not inside Disconnect, as the empty list before it shows.
        server.World.Tick(TestNet.TickLength);
        AssertNotes("client leaves with 0, 0 there");
        _net.RunUntil(() => !client.Network.ClientActive);
        AssertNotes("news of the end");
    }

    [Theory]
    [InlineData("a host sends its own client away", true)]
    [InlineData("the server stops", false)]
    public void LastWordsArrive(string why, bool host)
    {
        using var field = new Battlefield(host);
        // On a host, client and server are the same TestPeer and the connection is its LocalPeer;
        // otherwise a separate client connects over the net.
        var (client, peer) = host ? (field.Server, field.Server.Network.Server.LocalPeer!) : field.Connect();
        client.Network.Client.Handle<Lobby>(lobby => _notes.Add(lobby.Name));
        peer.Send(new Lobby("the end"));
        if (host)
            peer.Disconnect();
        else
            field.Server.Run(field.Server.Manager.StopServer);
        field.Net.RunUntil(() => !client.Network.ClientActive);
        // The text of the case serves as the failure message, so a failing run says which of the
        // two ways of ending lost the message.
        Assert.True(_notes is ["the end"], why);
    }

    /// <summary>
    /// Neither accepts nor rejects, which leaves a peer waiting.
    /// </summary>
    private sealed class Silent : Authenticator
    {
        protected internal override void OnServerAuthenticate(Peer peer) { }
    }

    [Theory]
    [InlineData("kcp://nowhere", "UnknownHost")]
    [InlineData("http://localhost", "UnknownHost")]
    [InlineData("kcp://localhost:1", "NoAnswer")]
    public void FailedConnectionIsToldOnceAndThenTheClientStops(string address, string error)
    {
        var client = _net.Add("client");
        var manager = Manage(client);
        client.Run(() => manager.StartClient(new Uri(address)));
        // StartClient does not throw even for an address that cannot work. The failure comes
        // later, through the hooks, after the client has started normally.
        AssertNotes("waits", "client starts");
        _net.RunUntil(() => !client.Network.ClientActive);
        AssertNotes($"error {error}", "disconnected", "waits no more");
    }

    [Fact]
    public void ProgramsThatWouldMisunderstandEachOtherDoNotMeet()
    {
        _net.AddServer();
        var client = _net.Add("client");
        var manager = Manage(client, doorman: false);
        // One additional codec on the client is enough to make the two programs differ. The
        // connection ends with OtherVersion, and "connected" is not noted.
        client.Network.Codecs.Add<Uri>((writer, uri) => writer.WriteString(uri.ToString()), reader => new Uri(reader.ReadString()!));
        client.Connect();
        _net.RunUntil(() => !client.Network.ClientActive);
        AssertNotes("client starts", "error OtherVersion", "disconnected");
    }

    [Fact]
    public void TakenPortEndsAServerButNotAHost()
    {
        _net.AddServer();
        var second = _net.Add("second");
        var manager = Manage(second, doorman: false);
        // The port belongs to the first server. A plain server is useless without it and throws,
        // but a host goes on for its own client and leaves one warning in the log.
        Assert.Throws<IOException>(() => second.Run(manager.StartServer));
        Assert.False(second.Network.ServerActive);
        second.Run(manager.StartHost);
        _net.RunUntil(() => second.Network.Client.IsConnected);
        Assert.Single(second.Log, entry => entry.Type == LogType.Warning);
    }

    [Fact]
    public void StoppedClientLeavesItsServerRunning()
    {
        var host = _net.Add("host");
        var manager = Manage(host);
        manager.When = what =>
        {
            if (what == "server starts")
                manager.StopClient();
        };
        host.Run(manager.StartHost);
        // The client is stopped before its part of StartHost has begun: its ending hooks run
        // although "waits" and "client starts" were never noted.
        AssertNotes("server starts", "disconnected", "waits no more");
        // Stopping a client that is already stopped adds no note, since the next assertion finds
        // "server stops" alone.
        host.Run(manager.StopClient);
        Assert.True(host.Network is { ServerActive: true, ClientActive: false });
        host.Run(manager.StopHost);
        AssertNotes("server stops");
    }

    [Fact]
    public void DestroyedManagerStopsOnlyWhatItStarted()
    {
        var host = _net.Add("host");
        var old = Manage(host, doorman: false);
        host.Run(old.StartHost);
        host.Run(old.StopHost);
        // This manager has already stopped its session. Its destruction must not touch the one
        // that the next manager starts in the same world.
        old.SceneObject.Destroy();
        var next = Manage(host, doorman: false);
        host.Run(next.StartHost);
        _net.RunTicks(2);
        Assert.True(host.Network.IsHost);
        next.SceneObject.Destroy();
        // The session of a destroyed manager is over by the end of this tick.
        _net.Tick();
        Assert.False(host.Network.ServerActive || host.Network.ClientActive);
    }

    [Fact]
    public void DestroyedHooksOfAStopStillFindTheServer()
    {
        using var field = new Battlefield(host: true);
        var soldier = field.Spawn();
        var active = false;
        // Or-ing keeps a true once seen. The soldier's "destroyed" hook must find the server
        // active and itself still in the server's role.
        soldier.When = (_, what) => active |= what == "destroyed" && field.Server.Network.ServerActive && soldier.IsServer;
        field.Server.Run(field.Server.Manager.StopHost);
        Assert.True(active);
    }

    [Fact]
    public void LostServerEndsTheClientOnceWhateverItsHooksDo()
    {
        using var field = new Battlefield(prepare: peer =>
        {
            Manage(peer, doorman: false).When = what =>
            {
                if (what != "disconnected")
                    return;
                // Back to the menu: another scene is loaded before the end is complete.
                peer.World.Scenes.Create(new SceneAsset([]));
                // Runs inside the disconnect hook, so stopping is asked for again while the stop
                // is under way. The copy must still note "client stops" exactly once.
                peer.Manager.StopClient();
            };
            peer.World.Scenes.Create(new SceneAsset([]));
        });
        var client = field.Join();
        var soldier = field.Spawn();
        var copy = field.On(client, soldier);
        _notes.Clear();
        // At 1 the wire loses everything, so no farewell can arrive and both sides have to notice
        // the silence for themselves.
        field.Net.Wire.Loss = 1;
        field.Net.RunUntil(() => !client.Network.ClientActive && field.Server.Network.Server.Peers.Count == 0);
        Assert.Equal(["client stops", "destroyed"], copy.Notes[^2..]);
        Assert.Single(copy.Notes, "client stops");
        // Sorted because server and client notice the loss independently, and the order of their
        // notes in the shared list is not fixed.
        Assert.Equal(["client leaves with 1, 0 there", "disconnected", "error Silence"], _notes.Order());
        Assert.Empty(client.Network.Client.Objects);
        Assert.True(soldier.NetObject.IsSpawned);
    }

    [Fact]
    public void BadWireLosesAndReordersNothingThatCounts()
    {
        using var field = new Battlefield();
        (field.Net.Wire.Delay, field.Net.Wire.Jitter, field.Net.Wire.Loss) = (0.05, 0.05, 0.2);
        var client = field.Join();
        var soldier = field.Spawn();
        var copy = field.On(client, soldier);
        for (var i = 1; i <= 200; i++)
        {
            soldier.Health = i;
            soldier.Shout("at", i);
            field.Net.Tick();
        }

        field.Net.RunUntil(() => copy.Health == 200 && copy.Notes[^1] == "shout at 200");
        // Each tick adds one change and one call, so 400 notes are expected in strict alternation:
        // "health 0 -> 1", "shout at 1", "health 1 -> 2" and so on. A lost, merged or swapped
        // entry breaks the comparison.
        Assert.Equal(Enumerable.Range(1, 200).SelectMany(i => new[] { $"health {i - 1} -> {i}", $"shout at {i}" }),
            copy.Notes.Where(note => note.StartsWith("health", StringComparison.Ordinal) || note.StartsWith("shout", StringComparison.Ordinal)));
    }
}
