namespace Vortane.Core;

/// <summary>Wires the server's side of a battle and runs it: waits for the players, fills the free places, plays the mode.</summary>
public sealed class ServerBattleLogic : BattleLogic
{
    private readonly IReadOnlyList<MatchPlayer> _matchPlayers;
    private readonly CancellationTokenSource _cts = new();
    private readonly ServerBattleModeFactory _serverBattleModeFactory;

    /// <summary>The player identifier of each connection that has joined.</summary>
    private readonly Dictionary<Peer, string> _joined = [];

    private ServerMediator? _serverMediator;
    private IServerBattleMode _battleMode = null!;
    private ServerPlayersAwaiter _playersAwaiter = null!;
    private AllyBotsSpawnController _allyBotsSpawner = null!;

    public ServerBattleLogic(
        NetworkController networkController, Container battleContainer, IMissionConfig missionConfig,
        IReadOnlyList<MatchPlayer> matchPlayers, ServerBattleModeFactory serverBattleModeFactory)
        : base(networkController, battleContainer, missionConfig)
    {
        _matchPlayers = matchPlayers;
        _serverBattleModeFactory = serverBattleModeFactory;
    }

    public void Init()
    {
        Resolve();
        BattleInstaller.InstallServerBindings();
        World.Current.Network.Server.Handle<LobbyMemberDto>(LobbyResultServerHandler);
        NetworkController.OnStartServerEvent += OnStartServer;
        NetworkController.OnStopServerEvent += OnStopServer;
        NetworkController.OnServerDisconnectEvent += OnServerDisconnect;
        foreach (var feature in BattleFeatures.All)
            feature.StartServer(this);
        _serverMediator = Register<ServerMediator>();
        _battleMode = Keep(_serverBattleModeFactory.Create(MissionConfig.BattleMode));
        _battleMode.Initialize();
        _playersAwaiter = Container.Create<ServerPlayersAwaiter>();
        _playersAwaiter.MinPlayersCount = _matchPlayers.Count;
        _allyBotsSpawner = Container.Create<AllyBotsSpawnController>(_matchPlayers);
    }

    public override void Dispose()
    {
        World.Current.Network.Server.Unhandle<LobbyMemberDto>();
        NetworkController.OnStartServerEvent -= OnStartServer;
        NetworkController.OnStopServerEvent -= OnStopServer;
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
        // Nothing may be spawned into a server that has stopped meanwhile.
        if (token.IsCancellationRequested)
            return;
        _allyBotsSpawner.Spawn(MissionConfig);
        await _battleMode.RunAsync(token).OrCancelled();
    }

    private void OnStopServer()
    {
        _cts.Cancel();
        DisposeKept();
    }

    private void OnServerDisconnect(Peer peer)
    {
        if (_joined.Remove(peer))
            _serverMediator?.DeinitializeConnection(peer);
    }

    private void LobbyResultServerHandler(Peer sender, LobbyMemberDto message)
    {
        if (!sender.Accepted)
        {
            World.Current.Log.Warning("LobbyResultServerHandler: not authenticated sender try send message");
            sender.Disconnect();
            return;
        }

        if (_serverMediator is null)
        {
            World.Current.Log.Warning("LobbyResultServerHandler: ServerMediator isn't instantiated");
            sender.Disconnect();
            return;
        }

        if (_joined.ContainsKey(sender))
        {
            World.Current.Log.Warning($"{sender} has joined already; another record of it is ignored.");
            return;
        }

        // Identifiers are no secret: whoever names another's must not get his unit while he plays.
        var fault = _joined.ContainsValue(message.Player.Id) ? $"names the player {message.Player.Id}, who is playing" : LobbyMemberCheck.FaultOf(message);
        if (fault is not null)
        {
            World.Current.Log.Warning($"{sender} {fault}; it is disconnected.");
            sender.Disconnect();
            return;
        }

        _joined.Add(sender, message.Player.Id);
        try
        {
            _serverMediator.InitializeConnection(sender, message.Player, message.Hero);
            _allyBotsSpawner.OnPlayerConnected(message);
        }
        catch (Exception failure)
        {
            // Without a unit the player would wait for ever.
            World.Current.Log.Exception(failure, $"{sender} could not be taken into the battle.");
            sender.Disconnect();
        }
    }
}
