namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Keeps one object for each state that a unit has been in.</summary>
public sealed class BehaviourStateRepository(BehaviourStateFactory factory)
{
    private readonly Dictionary<BehaviourState, IBehaviourState> _states = [];

    public IBehaviourState Get(BehaviourState state)
    {
        if (!_states.TryGetValue(state, out var found))
            _states[state] = found = factory.Create(state);
        return found;
    }
}
