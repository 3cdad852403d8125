/*
 * Runs the server and the client logic of one battle around a single network controller.
 * EnterAsync shows the loading screen, loads the mission, joins a voice channel, builds both
 * logics and the authenticator, and starts the host last. A failure or a client disconnect leads
 * back to the menu, and ExitAsync takes the battle down. The fields stay null until StartAsync
 * reaches them, so the exit must cope with a half-built battle.
 */
using Corestone.Runtime.FSM;
using Vortane.Core.UI.Screens;

namespace Vortane.Core;

/// <summary>A battle whose server runs in the player's own process: the main road of the game.</summary>
public sealed class SelfHostBattleState(
    IUIService uiService, BattleComponentRoster battleComponentRoster, ISceneLoader sceneLoader, IStateMachine stateMachine)
    : BattleState(battleComponentRoster), IState<SelfHostArgs>
{
    private const string VoiceChannelName = "Ch";

    private readonly StubVoiceService _voiceService = new();
    private ServerBattleLogic? _serverLogic;
    private ClientBattleLogic? _clientLogic;
    private SelfHostAuthenticator? _authenticator;
    private IVoiceChannel? _voiceChannel;

    public async Task EnterAsync(SelfHostArgs args)
    {
        // While the state is active, any exception counts as a failed start, even a cancellation
        // from elsewhere. Once Left is cancelled, only cancellations are swallowed, and other
        // errors go on to the caller.
        try
        {
            await StartAsync(args);
        }
        catch (Exception failure) when (!Left.IsCancellationRequested)
        {
            World.Current.Log.Exception(failure, nameof(SelfHostBattleState));
            await ReturnToMenuAsync(stateMachine, ClientConnectionError.None);
        }
        catch (OperationCanceledException) when (Left.IsCancellationRequested)
        {
            // Left while it was still loading; the exit has taken down what stood.
        }
    }

    /// <summary>
    /// The steps for logic, host and voice check for null, since the player can leave before
    /// StartAsync has made these objects.
    /// </summary>
    public Task ExitAsync() => LeaveAsync(
        Step(() => _clientLogic?.Dispose()),
        Step(() => _serverLogic?.Dispose()),
        Step(() =>
        {
            if (NetworkController is null)
                return;
            // Removed before the host stops, so that a disconnect raised by the stop doesn't ask
            // for the menu again.
            NetworkController.OnClientDisconnectEvent -= OnClientDisconnect;
            NetworkController.StopHost();
        }),
        Step(NetworkExit),
        () => _voiceChannel is null ? Task.CompletedTask : _voiceService.LeaveChannelAsync(_voiceChannel.Name));

    private async Task StartAsync(SelfHostArgs args)
    {
        await uiService.ShowAsync<UILoadingScreen>();
        // Repeated after each await in this method: the state may have been left meanwhile, and
        // going on would build parts of a battle after the exit has cleaned up.
        Left.ThrowIfCancellationRequested();
        uiService.HideAllExcept<UILoadingScreen>();
        var mission = args.ServerArgs.MissionConfig;
        var controller = NetworkEnter();
        await sceneLoader.LoadMissionAsync(mission);
        Left.ThrowIfCancellationRequested();
        _voiceChannel = await _voiceService.ConnectToChannelAsync(VoiceChannelName);
        Left.ThrowIfCancellationRequested();
        _clientLogic = new ClientBattleLogic(args.ClientArgs, controller, BattleContainer, mission);
        // The channel and the mission's bindings are in the container before the server logic and
        // its mode factory receive it.
        BattleContainer.Bind<IVoiceChannel>().ToInstance(_voiceChannel);
        InstallBindings(mission);
        _serverLogic = new ServerBattleLogic(controller, BattleContainer, mission, args.ServerArgs.MatchPlayers, new ServerBattleModeFactory(BattleContainer));
        _serverLogic.Init();
        _authenticator = controller.ReplaceAuthenticator<SelfHostAuthenticator>();
        _authenticator.Init(mission);
        // Both events are subscribed before StartHost, because the own client may be accepted or
        // dropped as soon as the host runs. The client logic exists by now but is initialised only
        // on acceptance.
        _authenticator.Accepted += _clientLogic.Init;
        controller.OnClientDisconnectEvent += OnClientDisconnect;
        controller.StartHost();
    }

    /// <summary>The own client was declined or lost its server: there is no battle for this player.</summary>
    private void OnClientDisconnect() => ReturnToMenuAsync(stateMachine, ClientConnectionError.None).Forget();
}
