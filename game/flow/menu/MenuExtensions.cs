using Corestone.Runtime.FSM;

namespace Vortane.Core;

public static class MenuExtensions
{
    /// <summary>
    /// Opens the menu from anywhere: first its scene, then the menu itself. If that fails, the player is told and may
    /// try again.
    /// </summary>
    public static Task EnterMenuAsync(this IStateMachine stateMachine, ClientConnectionError error = ClientConnectionError.None) =>
        World.Current.Container.Resolve<StartFailure>().RetryIfFailsAsync(async () =>
        {
            await stateMachine.EnterAsync<ClientMainSceneLoadingState>();
            await stateMachine.EnterAsync<GameMainClientState, ClientConnectionError>(error);
        });

    /// <summary>
    /// Runs a part of the way into a battle. After a failure the player returns to the menu, instead of seeing the
    /// loading screen for ever.
    /// </summary>
    /// <param name="left">Cancelled when the state has been left: then this ends silently.</param>
    public static async Task OrMenuAsync(this IStateMachine stateMachine, Func<Task> way, CancellationToken left)
    {
        try
        {
            await way();
        }
        catch (OperationCanceledException) when (left.IsCancellationRequested)
        {
        }
        catch (Exception failure) when (!left.IsCancellationRequested)
        {
            var world = World.Current;
            world.Log.Exception(failure, "The battle could not begin.");
            // It will not begin the next time either.
            if (failure is ContentException)
                await world.Container.Resolve<StartFailure>().ShowUntilRetryAsync(failure);
            await stateMachine.EnterMenuAsync();
        }
    }
}
