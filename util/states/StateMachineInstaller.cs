using Engine;

namespace Corestone.Runtime.FSM;

/// <summary>
/// Binds state machines, a new one for each request, that all share one present state. A provider of one's own takes
/// the place of the one that makes states through the container.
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
