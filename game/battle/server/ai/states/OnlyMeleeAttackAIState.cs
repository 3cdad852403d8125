/*
 * Runs once the base class has a target and no retreat has begun; a strike that succeeds ends the
 * step before the forward dodge and approach.
 */
namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>Goes up to the target and strikes.</summary>
public sealed class OnlyMeleeAttackAIState(UnitAIData data) : AttackAIState(data)
{
    protected override void Attack()
    {
        UnitAIHelper.DamagedDodgeMeleeLogic(Data);
        if (UnitAIHelper.TryMeleeAttack(Data))
        {
            UnitAIHelper.MoveInMeleeAttack(Data);
            return;
        }

        UnitAIHelper.ForwardDodgeLogic(Data);
        UnitAIHelper.MoveToAttackTarget(Data);
    }
}
