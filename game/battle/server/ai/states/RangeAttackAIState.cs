namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>Shoots, and keeps the distance that suits the weapon.</summary>
public class RangeAttackAIState(UnitAIData data) : AttackAIState(data)
{
    public override void OnExit() => Input.SetShooting(false);

    protected override void Attack()
    {
        if (!StaysHere)
            Dodge();
        if (Data.Unit.NeedsReload)
            Input.ExecuteReloading();
        Move(isAttacking: UnitAIHelper.TryRangeAttack(Data) || UnitAIHelper.TryMeleeAttack(Data));
    }

    protected virtual void Move(bool isAttacking)
    {
        // While it only has to turn, it would take some steps ahead, and then back.
        if (isAttacking || (UnitAIHelper.CanRangeShootByDistance(Data) && UnitAIHelper.CanRangeRaycastToTarget(Data)))
            UnitAIHelper.MoveInRangeAttack(Data);
        else
            UnitAIHelper.MoveToAttackTarget(Data);
    }

    private void Dodge()
    {
        if (Data.AIConfig.CanDodgeImpact)
            UnitAIHelper.ImpactDodgeLogic(Data);
        UnitAIHelper.DamagedDodgeRangeLogic(Data);
    }
}
