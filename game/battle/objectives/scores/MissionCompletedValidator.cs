namespace Vortane.Core.Battle;

/// <summary>Scores are counted for missions that are won, so it is met by everybody.</summary>
public sealed class MissionCompletedValidator : IScoreConditionValidator
{
    public bool IsFulfilled(UnitNetwork unit) => true;
}
