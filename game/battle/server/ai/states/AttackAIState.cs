namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>What all do who attack: look for the target, cast, and give up when it is gone.</summary>
public abstract class AttackAIState(UnitAIData data) : UnitAIState(data)
{
    public override void OnEnter() => Data.Path.Reset();

    public override void Update(float deltaTime)
    {
        if (!UnitAIHelper.TryExecuteBaseAttackLogic(Data))
            Data.ExecuteEvent(UnitAIEvents.AttackTargetLost);
        else if (!UnitAIHelper.TryBeginRetreatLogic(Data))
            Attack();
    }

    protected abstract void Attack();
}
