using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>The first state of every run.</summary>
public sealed class GameBootState : IState
{
    private readonly IStateMachine _stateMachine;

    /// <summary>The services are asked for so that they exist from here on.</summary>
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
