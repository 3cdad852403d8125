using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Entering it leaves whatever state was there, and that is the program's clean-up.</summary>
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
