namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>What all do who attack: look for the target, cast, and give up when it is gone.</summary>
public abstract class AttackAIState(UnitAIData data) : UnitAIState(data)
{
    /// <summary>It has something to do here that it would leave undone if it dodged or ran away.</summary>
    protected virtual bool StaysHere => false;

    /// <summary>Somebody needs it: it reloads on its way to him.</summary>
    protected virtual bool RunsFromNobody => StaysHere;

    public override void OnEnter() => Data.Path.Reset();

    public override void Update(float deltaTime)
    {
        if (!UnitAIHelper.TryExecuteBaseAttackLogic(Data))
            Data.ExecuteEvent(UnitAIEvents.AttackTargetLost);
        else if (RunsFromNobody || !UnitAIHelper.TryBeginRetreatLogic(Data))
            Attack();
    }

    protected abstract void Attack();
}
