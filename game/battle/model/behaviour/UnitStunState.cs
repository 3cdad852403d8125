namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The unit stands where it is, even in the air. That it can do nothing is seen to by its capabilities.</summary>
public sealed class UnitStunState(UnitNetwork unit) : IBehaviourState
{
    public void Enter()
    {
        unit.PhysicsBody.Gravity = false;
        unit.PhysicsBody.Velocity = Vector3.Zero;
    }

    public void Exit() => unit.PhysicsBody.Gravity = true;
}
