namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The unit stays where it is, even in the air. Its capabilities make sure that it can do nothing.</summary>
public sealed class UnitStunState(UnitNetwork unit) : IBehaviourState
{
    public void Enter()
    {
        unit.PhysicsBody.Gravity = false;
        unit.PhysicsBody.Velocity = Vector3.Zero;
    }

    public void Exit() => unit.PhysicsBody.Gravity = true;
}
