namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>Runs from its target and shoots back.</summary>
public sealed class RangeRetreatAIState(UnitAIData data) : OnlyMeleeRetreatAIState(data)
{
    public override void OnExit() => Input.SetShooting(false);

    protected override void Attack()
    {
        if (!UnitAIHelper.TryRangeAttack(Data))
            base.Attack();
    }
}
