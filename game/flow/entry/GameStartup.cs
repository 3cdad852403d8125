using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>The start and the end of the game. The start is called once, when the first scene exists.</summary>
public static class GameStartup
{
    /// <summary>The state machine of the game, resolved when it is first read.</summary>
    public static IStateMachine StateMachineHandle => World.Current.Slot<Handle>().Machine.Value;

    public static void Initialize()
    {
        World.Current.Quitting += Shutdown;
        Boot().Forget();
    }

    /// <summary>A battle server: no window, no menu, one mission.</summary>
    public static void InitializeServer()
    {
        World.Current.Quitting += Shutdown;
        BootServer().Forget();
    }

    public static Task Boot() =>
        World.Current.Container.Resolve<StartFailure>().EndIfFailsAsync(() => StateMachineHandle.EnterAsync<GameBootState>());

    /// <summary>Leaving the present state cleans it up, so the program waits for that.</summary>
    public static void Shutdown()
    {
        var leaving = StateMachineHandle.EnterAsync<GameShutdownState>();
        World.Current.HoldQuitFor(leaving);
        leaving.Forget();
    }

    private static async Task BootServer()
    {
        var world = World.Current;
        try
        {
            await StateMachineHandle.EnterAsync<GameServerBootState>();
        }
        catch when (!world.IsQuitting)
        {
            // A server without a battle has to end itself: it runs unattended.
            world.Container.Resolve<ServerManualShutdownNotifier>().IsShutdownRequired = true;
            throw;
        }
    }

    private sealed class Handle
    {
        public readonly Lazy<IStateMachine> Machine = new(() => World.Current.Container.Resolve<IStateMachine>());
    }
}
