/*
 * Shows the main screen and, behind it, begins to load the next battle. After a connection error
 * it offers to reconnect if the last battle's arguments are still stored; otherwise it tries to
 * show an advertisement. Ordinary battles start through BattleStartService, while ReconnectAsync
 * goes straight into ClientBattleState.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>The main menu. Its argument is the reason for the end of the client's last battle.</summary>
public sealed class GameMainClientState(
    IStateMachine stateMachine,
    IUIService uiService,
    IAdsService adsService,
    TutorialLaunchParameters tutorialLaunchParameters,
    MetaTutorialMediator metaTutorialMediator,
    BattleStartService battleStartService,
    IInterstitialHintService? interstitialHintService = null) : IState<ClientConnectionError>
{
    public async Task EnterAsync(ClientConnectionError error)
    {
        if (!tutorialLaunchParameters.SkipAllTutorial && tutorialLaunchParameters.ShouldLaunchMetaTutorial)
            metaTutorialMediator.Run();
        var screen = await uiService.ShowAsync<UIMainScreen>();
        uiService.HideAllExcept<UIMainScreen>();
        // Not awaited, so the menu doesn't wait for it; BattleStartService reads the battle again
        // at the start and reports a failure there.
        battleStartService.ReadBattleAsync().Forget();
        if (error != ClientConnectionError.None && StaticObject<TimedContainer<ClientBattleStateArgs>>.HasValue())
            screen.ShowReconnectDialog(() => ReconnectAsync().Forget());
        else
            adsService.TryShowInterstitial("run_finished");
    }

    public Task ExitAsync()
    {
        // Called whether or not EnterAsync has called Run.
        metaTutorialMediator.Stop();
        interstitialHintService?.HideHint();
        uiService.Hide<UIMainScreen>();
        return Task.CompletedTask;
    }

    /// <summary>Returns to the interrupted battle, as the same player with the same hero.</summary>
    private async Task ReconnectAsync()
    {
        var battle = StaticObject<TimedContainer<ClientBattleStateArgs>>.Instance;
        // Time goes on while the dialog is open, so expiry is judged when the player answers.
        if (battle.IsExpired)
            (await uiService.ShowAsync<UINotAdmittedScreen>()).Show(ClientConnectionResult.DeclinedByClientTimeout);
        else
            await stateMachine.EnterAsync<ClientBattleState, ClientBattleStateArgs>(battle.Data);
    }
}
