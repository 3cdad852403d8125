/*
 * Waits for a connection, settles the auth type and enters GameClientAuthInProgressState with it.
 * The type comes from the auth service or, if that settles nothing, from the player's answer on
 * UIAuthScreen. Leaving the state ends the token source that the wait uses.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Waits for a network and decides how the player signs in.</summary>
public sealed class GameClientAuthState(
    IStateMachine stateMachine,
    IUIService uiService,
    IAuthServiceFacade authServiceFacade,
    InternetConnectionAwaiter internetConnectionAwaiter,
    ILogger<AuthServiceFacade> logger) : IState
{
    private CancellationTokenSource? _cts;

    public async Task EnterAsync()
    {
        _cts = new CancellationTokenSource();
        // Kept in a local, because ExitAsync hands the field away by reference and may run during
        // the wait.
        var token = _cts.Token;
        await internetConnectionAwaiter.WaitForInternetConnection(token);
        // The wait can return after a cancellation without throwing. Without this check, a state
        // that was already left would still start a sign-in.
        if (token.IsCancellationRequested)
            return;
        await stateMachine.EnterAsync<GameClientAuthInProgressState, AuthType>(await GetAuthType());
    }

    public Task ExitAsync()
    {
        Cancellation.End(ref _cts);
        return Task.CompletedTask;
    }

    private async Task<AuthType> GetAuthType()
    {
        switch (authServiceFacade.AuthType)
        {
            case AuthType.AutoSelect:
                logger.LogInfo($"Auto-selecting current platform auth type '{AuthType.PlatformAccount}'");
                return AuthType.PlatformAccount;
            case AuthType.PlatformAccount:
                logger.LogInfo($"Player has already logged in with the platform auth type '{AuthType.PlatformAccount}', selecting it");
                return AuthType.PlatformAccount;
            // AuthType.None ends up here too. GameClientAuthInProgressState sets it after a failed
            // sign-in, so the player chooses again.
            default:
                var screen = await uiService.ShowAsync<UIAuthScreen>();
                var type = await screen.GetAuthTypeAsync();
                uiService.Hide<UIAuthScreen>();
                return type;
        }
    }
}
