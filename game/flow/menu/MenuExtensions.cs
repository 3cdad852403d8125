using Corestone.Runtime.FSM;

namespace Vortane.Core;

public static class MenuExtensions
{
    /// <summary>Leads into the menu from anywhere: its scene first, then the menu itself.</summary>
    public static async Task EnterMenuAsync(this IStateMachine stateMachine, ClientConnectionError error = ClientConnectionError.None)
    {
        await stateMachine.EnterAsync<ClientMainSceneLoadingState>();
        await stateMachine.EnterAsync<GameMainClientState, ClientConnectionError>(error);
    }

    /// <summary>
    /// Does a part of the way into a battle. When it fails the player comes back to the menu, instead of looking at
    /// the loading screen for ever.
    /// </summary>
    /// <param name="left">Cancelled once the state has been left: the way ends quietly then.</param>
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
            World.Current.Log.Exception(failure, "The battle could not begin.");
            await stateMachine.EnterMenuAsync();
        }
    }
}
