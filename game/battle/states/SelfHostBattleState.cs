/*
 * Runs the server and the client of one battle in the same process. StartAsync shows the loading
 * screen, loads the mission, fills the battle's container, initializes the server logic and
 * finally starts the host. The client logic is created early but initialized only when the
 * authenticator accepts the player. ExitAsync can interrupt this at any wait, so its steps check
 * what exists by then.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>A battle whose server runs in the player's own process: the usual way to play.</summary>
public sealed class SelfHostBattleState(
    IUIService uiService, BattleComponentRoster battleComponentRoster, ISceneLoader sceneLoader, IStateMachine stateMachine, World world)
    : BattleState(battleComponentRoster, world), IState<SelfHostArgs>
{
    private const string VoiceChannelName = "Ch";

    /// <summary>
    /// Created here and not injected, so joining and leaving the channel both go through this
    /// object.
    /// </summary>
    private readonly StubVoiceService _voiceService = new();
    private ServerBattleLogic? _serverLogic;
    private ClientBattleLogic? _clientLogic;
    private IVoiceChannel? _voiceChannel;

    public Task EnterAsync(SelfHostArgs args) => stateMachine.OrMenuAsync(() => StartAsync(args), Left);

    /// <summary>
    /// Both logics go before the container they were built with, and the host is stopped before
    /// NetworkExit destroys its controller.
    /// </summary>
    public Task ExitAsync() => LeaveAsync(
        Step(() => _clientLogic?.Dispose()),
        Step(() => _serverLogic?.Dispose()),
        Step(BattleContainer.Dispose),
        Step(() =>
        {
            // The state can be left while the loading screen is still being shown, before there is
            // a controller.
            if (NetworkController is null)
                return;
            // Unsubscribed before the stop, so that a disconnect caused by it does not open the
            // menu again.
            NetworkController.OnClientDisconnectEvent -= OnClientDisconnect;
            NetworkController.StopHost();
        }),
        Step(NetworkExit),
        () => _voiceChannel is null ? Task.CompletedTask : _voiceService.LeaveChannelAsync(_voiceChannel.Name));

    private async Task StartAsync(SelfHostArgs args)
    {
        await uiService.ShowAsync<UILoadingScreen>();
        // An exit during the wait has already run its steps, so a controller created now would not
        // be removed by them.
        Left.ThrowIfCancellationRequested();
        uiService.HideAllExcept<UILoadingScreen>();
        var mission = args.ServerArgs.MissionConfig;
        var controller = NetworkEnter();
        await sceneLoader.LoadMissionAsync(mission, Left);
        _voiceChannel = await _voiceService.ConnectToChannelAsync(VoiceChannelName);
        // Checked again after the waits, before logic objects are created that a finished exit
        // would no longer dispose.
        Left.ThrowIfCancellationRequested();
        _clientLogic = new ClientBattleLogic(args.ClientArgs, controller, BattleContainer, mission);
        BattleContainer.Bind<IVoiceChannel>().ToInstance(_voiceChannel);
        InstallBindings(mission);
        // Follows InstallBindings, so that the server logic and the mode factory receive a filled
        // container.
        _serverLogic = new ServerBattleLogic(controller, BattleContainer, mission, args.ServerArgs.MatchPlayers, new ServerBattleModeFactory(BattleContainer));
        _serverLogic.Init();
        var authenticator = controller.ReplaceAuthenticator<SelfHostAuthenticator>();
        authenticator.Init(mission);
        // The handlers and the transport's setting must be in place before StartHost, after which
        // the host's own client can be accepted or disconnected.
        authenticator.Accepted += OnAccepted;
        controller.OnClientDisconnectEvent += OnClientDisconnect;
        controller.Transport.ThisMachineOnly = !args.IsOpen;
        controller.StartHost();
    }

    /// <summary>
    /// The client logic is set by now, as StartAsync creates it before it subscribes this handler.
    /// </summary>
    private void OnAccepted() => stateMachine.OrMenuAsync(Step(_clientLogic!.Init), Left).Forget();

    /// <summary>The host's own client was declined or disconnected: there is no battle for this player.</summary>
    private void OnClientDisconnect() => stateMachine.EnterMenuAsync().Forget();
}
