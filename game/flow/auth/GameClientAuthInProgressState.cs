using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Signs the player in under the loading screen. Only if that takes long, a screen says so.</summary>
public sealed class GameClientAuthInProgressState(
    IUIService uiService,
    IStateMachine gameStateMachine,
    IAuthServiceFacade authServiceFacade,
    IPlayerIdStorageInternal playerIdStorageInternal,
    UIServiceComponents uiServiceComponents) : IState<AuthType>
{
    /// <summary>In seconds. Most sign-ins end earlier, and their screen would only flash up.</summary>
    private const double Patience = 0.5;

    public async Task EnterAsync(AuthType authType)
    {
        await uiService.ShowAsync<UILoadingScreen>();
        var signIn = authServiceFacade.SignInAsync(authType);
        await Task.WhenAny(signIn, Wait.RealSeconds(Patience).AsTask());
        if (!signIn.IsCompleted)
            await uiService.ShowAsync<UIAuthInProgressScreen>();
        await ProcessAuthResult(authType, await signIn);
    }

    public Task ExitAsync()
    {
        uiService.Hide<UIAuthInProgressScreen>();
        return Task.CompletedTask;
    }

    private async Task ProcessAuthResult(AuthType authType, AuthResult authResult)
    {
        if (!authResult.IsSuccess)
        {
            // Next time the player is asked how to sign in, instead of being refused silently again.
            await authServiceFacade.SetAuthType(AuthType.None);
            await gameStateMachine.EnterAsync<GameClientAuthFailedState>();
            return;
        }

        await playerIdStorageInternal.SetPlayerId(authResult.PlayerId);
        await authServiceFacade.SetAuthType(authType);
        uiServiceComponents.PlayerIdentity.SceneObject.Active = true;
        uiServiceComponents.PlayerIdentity.Set(authResult.PlayerId ?? "");
        await gameStateMachine.EnterAsync<GamePostAuthInitializationClientState>();
    }
}
