namespace Vortane.Core.Battle;

/// <summary>Counts when all of its conditions are met; without any it always does.</summary>
public sealed class MissionScore(IMissionScoreConfig config, IScoreConditionValidatorFactory validatorFactory) : IMissionScore
{
    public bool IsCredited(UnitNetwork unit) => config.Conditions.All(condition => validatorFactory.Create(condition).IsFulfilled(unit));
}
