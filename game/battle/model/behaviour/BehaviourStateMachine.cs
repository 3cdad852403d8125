/*
 * Both events of the unit's state lead to Apply, which fetches the behaviour from the repository
 * and swaps it in. Nothing is entered before the state is initialized.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Follows the unit's synced state: leaves the behaviour of the old state and enters that of the new one.</summary>
public sealed class BehaviourStateMachine : IDisposable
{
    private readonly UnitNetworkState _state;
    private readonly BehaviourStateRepository _repository;
    private IBehaviourState? _currentState;

    public BehaviourStateMachine(UnitNetwork unit, BehaviourStateRepository repository)
    {
        _state = unit.UnitNetworkState;
        _repository = repository;
        _state.Initialized += OnInitialized;
        _state.BehaviourStateChanged += Apply;
        // The state may have been initialized before the subscription, and then no event would
        // come.
        Apply();
    }

    public void Dispose()
    {
        _state.Initialized -= OnInitialized;
        _state.BehaviourStateChanged -= Apply;
        _currentState?.Exit();
        _currentState = null;
    }

    private void OnInitialized(UnitNetworkState state) => Apply();

    private void Apply()
    {
        if (!_state.IsInitialized)
            return;
        var next = _repository.Get(_state.BehaviourState);
        // Comparing references is enough, as the repository returns the same object for the same
        // state.
        if (next == _currentState)
            return;
        _currentState?.Exit();
        // Set before Enter, so that a state change made inside Enter exits the right behaviour.
        _currentState = next;
        next.Enter();
    }
}
