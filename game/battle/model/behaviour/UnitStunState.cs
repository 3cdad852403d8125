namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Keeps a stunned unit where it is, even in the air. The unit's capabilities make sure that it can do nothing.
/// </summary>
public sealed class UnitStunState(UnitNetwork unit) : IBehaviourState
{
    public void Enter()
    {
        unit.PhysicsBody.Gravity = false;
        unit.PhysicsBody.Velocity = Vector3.Zero;
    }

    public void Exit() => unit.PhysicsBody.Gravity = true;
}
