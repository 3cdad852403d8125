using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>The first state of every run.</summary>
public sealed class GameBootState : IState
{
    private readonly IStateMachine _stateMachine;

    /// <summary>These services are requested so that they are created now.</summary>
    public GameBootState(
        IStateMachine stateMachine,
        IConfigRepository configRepository,
        IGameServicesCore gameServices,
        InternetConnectionAwaiter internetConnectionAwaiter)
    {
        _stateMachine = stateMachine;
    }

    public Task EnterAsync() => _stateMachine.EnterAsync<GameClientBootState>();

    public Task ExitAsync() => Task.CompletedTask;
}
