namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>Shoots too, but runs to its friend when that one has fallen, and stays there until the friend is up.</summary>
public sealed class EscortAllyAndRangeAttackAIState(UnitAIData data) : RangeAttackAIState(data)
{
    protected override bool StaysHere => FallenFriend is { } friend && UnitAIHelper.IsBeside(Data, friend);

    /// <summary>It reloads on the way to a fallen friend instead of running away first.</summary>
    protected override bool CanRetreat => FallenFriend is null;

    private UnitNetwork? FallenFriend => Data.GetEscortTarget() is { CurrentBehaviourState: BehaviourState.Dead } friend ? friend : null;

    protected override void Move(bool isAttacking)
    {
        if (FallenFriend is { } friend)
            UnitAIHelper.StayBeside(Data, friend);
        else
            base.Move(isAttacking);
    }
}
