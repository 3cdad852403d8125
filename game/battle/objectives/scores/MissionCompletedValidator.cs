namespace Vortane.Core.Battle;

/// <summary>Always true, because scores are counted only for missions that are won.</summary>
public sealed class MissionCompletedValidator : IScoreConditionValidator
{
    public bool IsFulfilled(UnitNetwork unit) => true;
}
