using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>A battle on another machine's server: connects first, loads the mission that the server names, joins then.</summary>
public sealed class ClientBattleState(
    IUIService uiService,
    IToastService toastService,
    BattleComponentRoster battleComponentRoster,
    ISceneLoader sceneLoader,
    IStateMachine stateMachine,
    IConfigCollection<IMissionConfig> missionConfigs,
    ILogger<ClientBattleState> logger,
    IVoiceService voiceService,
    World world) : BattleState(battleComponentRoster, world), IState<ClientBattleStateArgs>
{
    private static readonly TimeSpan ReconnectTime = TimeSpan.FromSeconds(600);

    private ClientBattleLogic? _clientLogic;
    private ClientBattleStateArgs _args = null!;
    private ClientAuthenticator? _authenticator;
    private IVoiceChannel? _voiceChannel;

    public Task EnterAsync(ClientBattleStateArgs args) => stateMachine.OrMenuAsync(() => ConnectAsync(args), Left);

    public Task ExitAsync() => LeaveAsync(
        Step(() =>
        {
            if (_authenticator is not null)
                _authenticator.OnResult -= OnAuthResult;
        }),
        Step(() => _clientLogic?.Dispose()),
        Step(BattleContainer.Dispose),
        Step(() =>
        {
            if (NetworkController is null)
                return;
            NetworkController.OnClientDisconnectEvent -= OnClientDisconnect;
            NetworkController.StopClient();
        }),
        Step(NetworkExit),
        () => _voiceChannel is null ? Task.CompletedTask : voiceService.LeaveChannelAsync(_voiceChannel.Name));

    private async Task ConnectAsync(ClientBattleStateArgs args)
    {
        _args = args;
        StaticObject<TimedContainer<ClientBattleStateArgs>>.Instance = new(args, ReconnectTime);
        uiService.ShowAsync<UILoadingScreen>().Forget();
        uiService.HideAllExcept<UILoadingScreen>();
        var voiceChannel = await voiceService.ConnectToChannelAsync(args.MatchId);
        if (Left.IsCancellationRequested)
        {
            // The state was left before the channel existed, so the channel is left here.
            await voiceService.LeaveChannelAsync(voiceChannel.Name);
            return;
        }

        _voiceChannel = voiceChannel;
        BattleContainer.Bind<IVoiceChannel>().ToInstance(voiceChannel);
        var controller = NetworkEnter();
        _authenticator = controller.ReplaceAuthenticator<ClientAuthenticator>();
        _authenticator.Init(OnReadyLoadScene);
        _authenticator.OnResult += OnAuthResult;
        try
        {
            controller.StartClient(args.ServerAddress, args.ServerPort);
        }
        catch (ArgumentException failure)
        {
            // The address is mistyped.
            World.Log.Error(failure.Message);
            await RefuseAsync(ClientConnectionResult.DeclinedByClientTimeout);
        }
    }

    /// <summary>Loads what the server plays; a failure declines the server.</summary>
    private async Task OnReadyLoadScene(string missionId)
    {
        if (!missionConfigs.TryGet(missionId, out var mission))
        {
            logger.LogCritical($"IMissionConfig with Id '{missionId}' not found.");
            throw new InvalidOperationException($"The server plays the mission '{missionId}', which this version does not know.");
        }

        // The connection may be lost meanwhile; then the menu is being opened, and nothing may cover it.
        await sceneLoader.LoadMissionAsync(mission, Left);
        _clientLogic = new ClientBattleLogic(_args, NetworkController!, BattleContainer, mission);
        InstallBindings(mission);
        _clientLogic.Init();
    }

    private void OnAuthResult(ClientConnectionResult result)
    {
        _authenticator!.OnResult -= OnAuthResult;
        if (result == ClientConnectionResult.Successful)
        {
            NetworkController!.OnClientDisconnectEvent += OnClientDisconnect;
            return;
        }

        RefuseAsync(result).Forget();
    }

    private void OnClientDisconnect()
    {
        World.Log.Error("ClientBattleState OnClientDisconnect");
        if (_authenticator!.IsRefused)
            RefuseAsync(ClientConnectionResult.DeclinedAsPlaying).Forget();
        else if (NetworkController!.Error == DisconnectReason.OtherVersion)
            RefuseAsync(ClientConnectionResult.DeclinedByVersion).Forget();
        // The result needs no server, and its button leads to the menu.
        else if (!BattleContainer.Resolve<IUIBattleMediator>().IsFinished)
            ReturnToMenuAsync(NetworkController.Error).Forget();
    }

    /// <param name="error">Null when the server has ended the connection on purpose.</param>
    private async Task ReturnToMenuAsync(DisconnectReason? error)
    {
        // The time to go back begins now: the battle may have lasted longer than that already.
        StaticObject<TimedContainer<ClientBattleStateArgs>>.Instance = new(_args, ReconnectTime);
        await stateMachine.EnterMenuAsync(error == DisconnectReason.Silence ? ClientConnectionError.ServerUnreachable : ClientConnectionError.None);
        if (error is not null)
            return;
        // The loading screen covers the menu for most of the time that the message is there.
        await Wait.Until(() => !UIScreenFade.IsAnyVisible(World));
        toastService.Show(World.Texts.Translate("Connection/Ended"));
    }

    private async Task RefuseAsync(ClientConnectionResult result)
    {
        StaticObject<TimedContainer<ClientBattleStateArgs>>.Instance = null;
        await stateMachine.EnterMenuAsync(ClientConnectionError.AuthFailed);
        (await uiService.ShowAsync<UINotAdmittedScreen>()).Show(result);
    }
}
