namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>A bot stays dead.</summary>
public sealed class BotDeadState(DeadState deadState) : IBehaviourState
{
    public void Enter() => deadState.Enter();

    public void Exit() => deadState.Exit();
}
