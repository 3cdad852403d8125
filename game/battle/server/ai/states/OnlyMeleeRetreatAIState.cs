namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>Runs from its target and strikes at enemies in its way.</summary>
public class OnlyMeleeRetreatAIState(UnitAIData data) : UnitAIState(data)
{
    public override void OnEnter() => Data.Path.Reset();

    public override void Update(float deltaTime)
    {
        UnitAIHelper.TryExecuteBaseAttackLogic(Data);
        UnitAIHelper.RetreatMove(Data);
        if (UnitAIHelper.CheckRetreatCompleted(Data))
            Data.SetRetreatCompleted();
        Attack();
    }

    protected virtual void Attack() => UnitAIHelper.TryMeleeAttack(Data);
}
