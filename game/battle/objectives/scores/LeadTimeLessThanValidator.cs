namespace Vortane.Core.Battle;

/// <summary>Always true, because the time of a part of a mission is not measured.</summary>
public sealed class LeadTimeLessThanValidator : IScoreConditionValidator
{
    public bool IsFulfilled(UnitNetwork unit) => true;
}
