namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>The base of all attacking states: looks for the target, casts, and gives up when the target is gone.</summary>
public abstract class AttackAIState(UnitAIData data) : UnitAIState(data)
{
    /// <summary>It is busy here, and must not dodge or run away.</summary>
    protected virtual bool StaysHere => false;

    protected virtual bool CanRetreat => !StaysHere;

    public override void OnEnter() => Data.Path.Reset();

    public override void Update(float deltaTime)
    {
        if (!UnitAIHelper.TryExecuteBaseAttackLogic(Data))
            Data.ExecuteEvent(UnitAIEvents.AttackTargetLost);
        else if (!CanRetreat || !UnitAIHelper.TryBeginRetreatLogic(Data))
            Attack();
    }

    protected abstract void Attack();
}
