namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The death of a hero, who can be helped up.</summary>
public sealed class UnitDeadState(UnitNetwork unit, DeadState deadState, IReanimationService reanimationService) : IBehaviourState
{
    public void Enter()
    {
        unit.ReanimationMechanic.Completed.Add(OnReanimated);
        deadState.Enter();
        unit.ReanimationMechanic.Enable();
    }

    public void Exit()
    {
        unit.ReanimationMechanic.Completed.Remove(OnReanimated);
        unit.ReanimationMechanic.Disable();
        deadState.Exit();
    }

    private void OnReanimated()
    {
        // Every side counts the progress itself, but only the server's end of it revives the hero.
        if (unit.IsServer)
            reanimationService.Reanimate(unit);
    }
}
