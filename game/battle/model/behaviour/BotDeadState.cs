namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The death of a robot: unlike a hero, it can't be helped up.</summary>
public sealed class BotDeadState(DeadState deadState) : IBehaviourState
{
    public void Enter() => deadState.Enter();

    public void Exit() => deadState.Exit();
}
