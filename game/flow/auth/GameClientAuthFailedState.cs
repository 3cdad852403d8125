/*
 * Shows the failure screen, waits until it is closed and goes back to GameClientAuthState; leaving
 * hides the screen.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Tells that signing in has failed, then begins again.</summary>
public sealed class GameClientAuthFailedState(IUIService uiService, IStateMachine gameStateMachine, StartFailure startFailure) : IState
{
    public async Task EnterAsync()
    {
        var screen = await uiService.ShowAsync<UIAuthFailedScreen>();
        await screen.WaitForClose();
        // Not awaited, so this method can end while the next sign-in goes on. StartFailure ends
        // the game if entering that state fails.
        startFailure.EndIfFailsAsync(() => gameStateMachine.EnterAsync<GameClientAuthState>()).Forget();
    }

    public Task ExitAsync()
    {
        uiService.Hide<UIAuthFailedScreen>();
        return Task.CompletedTask;
    }
}
