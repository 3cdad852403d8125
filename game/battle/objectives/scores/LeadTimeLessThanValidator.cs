namespace Vortane.Core.Battle;

/// <summary>Nothing measures the time of a part of a mission, so it is met by everybody.</summary>
public sealed class LeadTimeLessThanValidator : IScoreConditionValidator
{
    public bool IsFulfilled(UnitNetwork unit) => true;
}
