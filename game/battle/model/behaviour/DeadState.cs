/*
 * Enter stops the body, shows the unit lying and turns off its collecting of capsules and loot;
 * Exit undoes this, except for the velocity, which stays as it is.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The part of being dead that players and bots share.</summary>
public sealed class DeadState(UnitNetwork unit) : IBehaviourState
{
    public void Enter()
    {
        unit.PhysicsBody.Gravity = false;
        // With gravity off, leftover speed could carry the body away.
        unit.PhysicsBody.Velocity = Vector3.Zero;
        SetLying(true);
        unit.UnitCollectEnergyCapsule.Disable();
        unit.UnitCollectLoot.Disable();
    }

    public void Exit()
    {
        unit.PhysicsBody.Gravity = true;
        SetLying(false);
        unit.UnitCollectEnergyCapsule.Enable();
        unit.UnitCollectLoot.Enable();
    }

    private void SetLying(bool isLying)
    {
        // A server without views has none to update.
        unit.View.OrNull()?.EnableDeadStateView(isLying);
        unit.UnitNetworkState.EnableDeadState(isLying);
    }
}
