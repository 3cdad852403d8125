namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>Shoots too, but runs to its friend when he has fallen.</summary>
public sealed class EscortAllyAndRangeAttackAIState(UnitAIData data) : RangeAttackAIState(data)
{
    protected override void Move(bool isAttacking)
    {
        if (Data.GetEscortTarget() is { CurrentBehaviourState: BehaviourState.Dead } friend)
            UnitAIHelper.MoveToTarget(Data, friend);
        else
            base.Move(isAttacking);
    }
}
