namespace Vortane.Core.Battle;

/// <summary>Knows whether one condition of a score is met.</summary>
public interface IScoreConditionValidator
{
    bool IsFulfilled(UnitNetwork unit);
}
