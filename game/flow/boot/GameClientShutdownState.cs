using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>The last state of a client's run.</summary>
public sealed class GameClientShutdownState : IState
{
    public Task EnterAsync() => Task.CompletedTask;

    public Task DeinitializeAsync() => Task.CompletedTask;

    public Task ExitAsync() => Task.CompletedTask;
}
