namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>What a unit does while it is in a <see cref="BehaviourState"/>.</summary>
public interface IBehaviourState
{
    void Enter();
    void Exit();
}
