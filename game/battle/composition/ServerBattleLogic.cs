/*
 * Prepares the server's side in Init, then follows two paths that meet in the battle. When the
 * server starts, RunBattle waits for the players, adds the allied bots and runs the mode to its
 * end. Meanwhile each peer is tracked from its connection on, and its lobby record is checked
 * before the mediator takes the player in. One cancellation source stops both paths, and
 * WaitsForAnybody decides whether a player who leaves still changes the line-up.
 */
namespace Vortane.Core;

/// <summary>Wires the server's side of a battle and runs it: waits for the players, fills the free places, plays the mode.</summary>
public sealed class ServerBattleLogic : BattleLogic
{
    private readonly IReadOnlyList<MatchPlayer> _matchPlayers;
    /// <summary>
    /// It is made once and not renewed after a stop, so one object serves one battle.
    /// </summary>
    private readonly CancellationTokenSource _cts = new();
    private readonly ServerBattleModeFactory _serverBattleModeFactory;
    /// <summary>
    /// Knows which peer plays as whom. Connecting, joining and leaving all pass through it, which
    /// is how a second record or a player who is playing already is noticed.
    /// </summary>
    private readonly PlayerConnections _connections;
    private ServerMediator? _serverMediator;
    private IServerBattleMode _battleMode = null!;
    private AbandonedHeroes _abandoned = null!;
    private ServerPlayersAwaiter _playersAwaiter = null!;
    private AllyBotsSpawnController _allyBotsSpawner = null!;

    public ServerBattleLogic(
        NetworkController networkController, Container battleContainer, IMissionConfig missionConfig,
        IReadOnlyList<MatchPlayer> matchPlayers, ServerBattleModeFactory serverBattleModeFactory)
        : base(networkController, battleContainer, missionConfig)
    {
        _matchPlayers = matchPlayers;
        _serverBattleModeFactory = serverBattleModeFactory;
        _connections = new PlayerConnections(World);
        // A match player without an Id is a place for somebody unknown; one such place among
        // several is enough.
        WaitsForAnybody = matchPlayers.Any(player => player.Id is null);
        BattleOver = new ServerBattleOverShutdownNotifier(World);
    }

    /// <summary>Ends a dedicated server after the battle.</summary>
    public ServerBattleOverShutdownNotifier BattleOver { get; }

    /// <summary>The battle has not begun, and places are kept for players whom nobody has named.</summary>
    public bool WaitsForAnybody { get; private set; }

    public void Init()
    {
        Resolve();
        BattleInstaller.InstallServerBindings();
        World.Network.Server.Handle<LobbyMemberDto>(LobbyResultServerHandler);
        NetworkController.OnStartServerEvent += OnStartServer;
        NetworkController.OnStopServerEvent += OnStopServer;
        NetworkController.OnServerConnectEvent += OnServerConnect;
        NetworkController.OnServerDisconnectEvent += OnServerDisconnect;
        // The mediator is registered before the features start, and kept objects are disposed
        // oldest first, so it goes before what the features keep there.
        _serverMediator = Register<ServerMediator>();
        foreach (var feature in BattleFeatures.All)
            feature.StartServer(this);
        _battleMode = Keep(_serverBattleModeFactory.Create(MissionConfig.BattleMode));
        _battleMode.Initialize();
        _abandoned = Container.Resolve<AbandonedHeroes>();
        _playersAwaiter = Container.Create<ServerPlayersAwaiter>();
        // Places without a name count too: with two named players and one open place the minimum
        // is 3.
        _playersAwaiter.MinPlayersCount = _matchPlayers.Count;
        _playersAwaiter.WaitsForFirst = WaitsForAnybody;
        _allyBotsSpawner = Container.Create<AllyBotsSpawnController>(_matchPlayers);
    }

    public override void Dispose()
    {
        // The handlers are detached before the token source is disposed, because they read its
        // Token, which throws afterwards. After a stop of the server the list of kept objects is
        // already empty, and DisposeKept has nothing left to do.
        World.Network.Server.Unhandle<LobbyMemberDto>();
        NetworkController.OnStartServerEvent -= OnStartServer;
        NetworkController.OnStopServerEvent -= OnStopServer;
        NetworkController.OnServerConnectEvent -= OnServerConnect;
        NetworkController.OnServerDisconnectEvent -= OnServerDisconnect;
        _cts.Cancel();
        _cts.Dispose();
        DisposeKept();
    }

    private void OnStartServer() => RunBattle(_cts.Token).Forget();

    private async Task RunBattle(CancellationToken token)
    {
        if (await Wait.NextFrame(token).OrCancelled())
            return;
        await _playersAwaiter.WaitForPlayersAsync(token);
        // From here on the line-up is fixed: a player who leaves later no longer makes
        // OnServerDisconnect dismiss heroes or tell the bots' spawner.
        WaitsForAnybody = false;
        // Nothing may be spawned on a server that has stopped meanwhile.
        if (token.IsCancellationRequested)
            return;
        _allyBotsSpawner.Spawn(MissionConfig);
        // Cancellation comes back as a result, not as an exception, so the end is noted for a
        // cancelled mode too.
        await _battleMode.RunAsync(token).OrCancelled();
        BattleOver.NoteEnd(_abandoned.Keys);
    }

    private void OnStopServer()
    {
        _cts.Cancel();
        DisposeKept();
    }

    private void OnServerConnect(Peer peer) => _connections.WaitForPlayerAsync(peer, _cts.Token).Forget();

    private void OnServerDisconnect(Peer peer)
    {
        // A peer that never became a player gives null, and there is nothing to undo for it.
        if (_connections.Leave(peer) is not { } playerId)
            return;
        _serverMediator?.DeinitializeConnection(peer);
        // Somebody else may come instead: the battle must not begin with the heroes of both.
        if (WaitsForAnybody)
        {
            _abandoned.Dismiss();
            _allyBotsSpawner.OnPlayerDisconnected(playerId);
        }

        BattleOver.NoteLeft(peer);
    }

    /// <summary>
    /// Checks a record before any of it is used: the peer must be accepted, the mediator must
    /// exist, the peer must not have joined yet, and the content must pass LobbyMemberCheck. A
    /// repeated record is merely ignored, while the other failures cost the connection.
    /// </summary>
    private void LobbyResultServerHandler(Peer sender, LobbyMemberDto message)
    {
        if (!sender.Accepted)
        {
            World.Log.Warning("LobbyResultServerHandler: not authenticated sender try send message");
            sender.Disconnect();
            return;
        }

        if (_serverMediator is null)
        {
            World.Log.Warning("LobbyResultServerHandler: ServerMediator isn't instantiated");
            sender.Disconnect();
            return;
        }

        if (_connections.Knows(sender))
        {
            if (sender.MayLogError())
                World.Log.Warning($"{sender} has joined already; another record of it is ignored.");
            return;
        }

        if (LobbyMemberCheck.FaultOf(message) is { } fault)
        {
            World.Log.Warning($"{sender} {fault}; it is disconnected.");
            sender.Disconnect();
            return;
        }

        // Joining takes time and is not awaited here, so the peer may leave before it is decided;
        // TakeInAsync allows for that.
        TakeInAsync(sender, message).Forget();
    }

    private async Task TakeInAsync(Peer sender, LobbyMemberDto message)
    {
        if (!await _connections.TakeInAsync(sender, message.Player, _cts.Token))
        {
            // A refusal has two causes that need different answers: a peer that is gone gets only
            // a log entry, while one that is still connected has named a player who is playing.
            if (!World.Network.Server.Peers.Contains(sender))
            {
                World.Log.Info($"{sender} has left before it was decided whether {message.Player.Id} may play.");
                return;
            }

            World.Log.Warning($"{sender} names the player {message.Player.Id}, who is playing; it is disconnected.");
            // The reason has to be sent before the connection is closed, or the client could not
            // receive it.
            sender.Send(new AuthResponse(ClientConnectionResult.DeclinedAsPlaying, MissionConfig.Id));
            sender.Disconnect();
            return;
        }

        try
        {
            // The mediator cannot be null here, because the handler has checked it and nothing
            // resets it.
            _serverMediator!.InitializeConnection(sender, message.Player, message.Hero);
            _allyBotsSpawner.OnPlayerConnected(message);
            BattleOver.NoteJoined(sender);
            World.Log.Info($"Player {message.Player.Id}, {message.Player.Name}, has joined: {sender}.");
        }
        catch (Exception failure)
        {
            // Otherwise the player would wait for a unit for ever.
            World.Log.Exception(failure, $"{sender} could not be taken into the battle.");
            sender.Disconnect();
        }
    }
}
