using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>The main menu. Its argument tells why the last battle of a client has ended.</summary>
public sealed class GameMainClientState(
    IUIService uiService,
    IAdsService adsService,
    TutorialLaunchParameters tutorialLaunchParameters,
    MetaTutorialMediator metaTutorialMediator) : IState<ClientConnectionError>
{
    public async Task EnterAsync(ClientConnectionError error)
    {
        if (!tutorialLaunchParameters.SkipAllTutorial && tutorialLaunchParameters.ShouldLaunchMetaTutorial)
            metaTutorialMediator.Run();
        var screen = await uiService.ShowAsync<UIMainScreen>();
        uiService.HideAllExcept<UIMainScreen>();
        if (error != ClientConnectionError.None && StaticObject<TimedContainer<ClientBattleStateArgs>>.HasValue())
            screen.ShowReconnectDialog(OnReconnectAccepted);
        else
            adsService.TryShowInterstitial("run_finished");
    }

    public Task ExitAsync()
    {
        metaTutorialMediator.Stop();
        uiService.Hide<UIMainScreen>();
        return Task.CompletedTask;
    }

    /// <summary>There is no battle to come back to yet: no way leads here with one.</summary>
    private static void OnReconnectAccepted() { }
}
