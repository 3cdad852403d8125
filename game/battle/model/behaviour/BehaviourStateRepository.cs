namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Creates one object for each state, when a unit first enters it.</summary>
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
