using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Where the game begins and ends: called once, when the first scene stands.</summary>
public static class GameStartup
{
    /// <summary>The machine that leads through the game's states, resolved when it is first read.</summary>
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
        StateMachineHandle.EnterAsync<GameServerBootState>().Forget();
    }

    public static Task Boot() => StateMachineHandle.EnterAsync<GameBootState>();

    /// <summary>Leaving the present state cleans up after it, so the program waits for that.</summary>
    public static void Shutdown()
    {
        var leaving = StateMachineHandle.EnterAsync<GameShutdownState>();
        World.Current.HoldQuitFor(leaving);
        leaving.Forget();
    }

    private sealed class Handle
    {
        public readonly Lazy<IStateMachine> Machine = new(() => World.Current.Container.Resolve<IStateMachine>());
    }
}
