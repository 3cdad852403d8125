using Engine;

namespace Corestone.Runtime.FSM;

/// <summary>
/// Binds state machines: each request creates a new one, but all share the present state. Unless a provider is given,
/// the container creates the states.
/// </summary>
public class StateMachineInstaller(IStateProvider? stateProvider = null) : IInstaller
{
    private readonly IStateProvider? _stateProvider = stateProvider;

    public void Install(Container container)
    {
        container.Bind<IStateMachine>().To<GameStateMachine>().Transient();
        container.Bind<IStateMachineStorage>().To<StateMachineStorage>().Single();
        BindStateProvider(container);
    }

    private void BindStateProvider(Container container)
    {
        if (_stateProvider is null)
            container.Bind<IStateProvider>().To<ContainerStateProvider>().Transient();
        else
            container.Bind<IStateProvider>().ToInstance(_stateProvider);
    }
}
