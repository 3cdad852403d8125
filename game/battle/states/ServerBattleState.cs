/*
 * Runs a dedicated server's battle from waiting for a match to shutting down. The parameterless
 * entry obtains an allocation, turns it into ServerStartupArgs and passes them to the other entry,
 * which loads the mission, builds _serverLogic and opens the port. Back in the first entry, the
 * shutdown notifiers and the player count handler are attached, which need _serverLogic to exist.
 * ExitAsync takes all this apart again and has to cope with an entry that stopped halfway.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>The battle of a dedicated server.</summary>
public sealed class ServerBattleState(
    BattleComponentRoster battleComponentRoster,
    ISceneLoader sceneLoader,
    IServerDataQueryService queryService,
    IServerAllocationService allocationService,
    IServerConfigurationProvider configurationProvider,
    ServerManualShutdownNotifier manualShutdownNotifier,
    ServerShutdownController shutdownController,
    ILogger<ServerBattleState> logger,
    World world) : BattleState(battleComponentRoster, world), IState, IState<ServerStartupArgs>
{
    private readonly ServerHasPlayersShutdownNotifier _hasPlayersNotifier = new(world);
    /// <summary>
    /// Null until the mission is loaded and its bindings are installed, so leaving earlier finds
    /// nothing to dispose.
    /// </summary>
    private ServerBattleLogic? _serverLogic;

    public async Task EnterAsync()
    {
        logger.LogInfo("Starting as Dedicated Game Server");
        try
        {
            await queryService.StartQueryingAsync();
            var allocation = await allocationService.AwaitAllocationAsync()
                ?? throw new InvalidOperationException("This server was not given a match.");
            Left.ThrowIfCancellationRequested();
            // A port that is null, zero or negative falls back to the default: 7000 stays 7000,
            // but 0 becomes DefaultPort.
            await EnterAsync(new ServerStartupArgs(allocation.Mission, allocation.Players) { Port = configurationProvider.Port is > 0 and var port ? port : CmdLineServerConfigurationProvider.DefaultPort });
            NetworkController!.OnServerConnectEvent += OnPlayersNumberChanged;
            NetworkController.OnServerDisconnectEvent += OnPlayersNumberChanged;
            shutdownController.AddNotifier(_serverLogic!.BattleOver);
            // Nobody else will come if the players whom the hosting service has named don't.
            if (allocation.Players.Count > 0 && !_serverLogic.WaitsForAnybody)
                shutdownController.AddNotifier(_hasPlayersNotifier);
            queryService.CurrentMission = allocation.Mission;
        }
        catch (Exception failure) when (!Left.IsCancellationRequested)
        {
            World.Log.Error("An exception occurred while trying run dedicated server");
            World.Log.Exception(failure);
            manualShutdownNotifier.IsShutdownRequired = true;
            throw;
        }
    }

    /// <summary>
    /// The order matters: the logic takes the container that InstallBindings has filled, and the
    /// authenticator is replaced before StartServer, so that the first client already meets the new
    /// one.
    /// </summary>
    public async Task EnterAsync(ServerStartupArgs args)
    {
        var controller = NetworkEnter();
        await sceneLoader.LoadMissionAsync(args.MissionConfig, Left);
        InstallBindings(args.MissionConfig);
        _serverLogic = new ServerBattleLogic(controller, BattleContainer, args.MissionConfig, args.MatchPlayers, new ServerBattleModeFactory(BattleContainer));
        _serverLogic.Init();
        controller.ReplaceAuthenticator<ServerAuthenticator>().Init(args.MissionConfig);
        controller.StartServer(args.Port);
        World.Log.Info($"'{args.MissionConfig.Id}' waits for players on port {World.Network.Server.Port}.");
    }

    /// <summary>
    /// Undoes the entry: the notifier is taken from _serverLogic before that is disposed, and the
    /// container goes after the logic built on it.
    /// </summary>
    public Task ExitAsync() => LeaveAsync(
        Step(() => logger.LogInfo("Exit from ServerBattleState.")),
        Step(() =>
        {
            if (NetworkController is null)
                return;
            NetworkController.OnServerConnectEvent -= OnPlayersNumberChanged;
            NetworkController.OnServerDisconnectEvent -= OnPlayersNumberChanged;
        }),
        Step(() => shutdownController.RemoveNotifier(_hasPlayersNotifier)),
        Step(() =>
        {
            if (_serverLogic is null)
                return;
            shutdownController.RemoveNotifier(_serverLogic.BattleOver);
            _serverLogic.Dispose();
        }),
        Step(BattleContainer.Dispose),
        Step(() => NetworkController?.StopServer()),
        Step(NetworkExit),
        Step(queryService.StopQuerying));

    private void OnPlayersNumberChanged(Peer peer)
    {
        // Counted afresh on each connect and disconnect, so a missed event can't leave a lasting
        // error.
        queryService.CurrentPlayersNumber = World.Network.Server.Peers.Count;
        // A battle that all players have left is given up, but one that has not begun still waits for anybody. Clients that
        // never joined don't count.
        if (peer.Player is not null && !_serverLogic!.WaitsForAnybody)
            shutdownController.AddNotifier(_hasPlayersNotifier);
    }
}
