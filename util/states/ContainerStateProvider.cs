/*
 * Creates states through a container, which supplies what they depend on. GetState uses the
 * container given at construction; GetScopedState uses a child of it.
 */
using Engine;

namespace Corestone.Runtime.FSM;

/// <inheritdoc/>
public class ContainerStateProvider(Container container) : IStateProvider
{
    private readonly Container _container = container;

    public virtual TState GetState<TState>() where TState : IExitableState => GetState<TState>(_container);

    public virtual TState GetScopedState<TState>(params object[] scopedDependencies) where TState : IExitableState
    {
        // The passed objects are bound in the child only, so states created from the parent later
        // don't receive them.
        var scope = _container.CreateChild();
        scope.BindObjectCollection(scopedDependencies, binding => binding.Single());
        return GetState<TState>(scope);
    }

    private static TState GetState<TState>(Container container) => container.Create<TState>();
}
