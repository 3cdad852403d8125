namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The death of a bot, which is final.</summary>
public sealed class BotDeadState(DeadState deadState) : IBehaviourState
{
    public void Enter() => deadState.Enter();

    public void Exit() => deadState.Exit();
}
