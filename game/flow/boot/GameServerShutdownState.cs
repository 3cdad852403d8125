using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>The last state of a server's run.</summary>
public sealed class GameServerShutdownState : IState
{
    public Task EnterAsync() => Task.CompletedTask;

    public Task DeinitializeAsync() => Task.CompletedTask;

    public Task ExitAsync() => Task.CompletedTask;
}
