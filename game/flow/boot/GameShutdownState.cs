using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Entering it leaves the present state, which cleans up the program.</summary>
public sealed class GameShutdownState(IStateMachine stateMachine) : IState
{
    public async Task EnterAsync()
    {
        await stateMachine.EnterAsync<GameClientShutdownState>();
        await DeinitializeAsync();
    }

    public Task DeinitializeAsync() => Task.CompletedTask;

    public Task ExitAsync() => Task.CompletedTask;
}
