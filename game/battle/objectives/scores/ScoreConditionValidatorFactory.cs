/*
 * Picks the validator by the condition's type; a type without a case throws instead of counting as
 * fulfilled or failed.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class ScoreConditionValidatorFactory : IScoreConditionValidatorFactory
{
    /// <summary>
    /// A condition of type PlayerDeathsNumberLessThan must also implement the matching interface,
    /// or the cast throws an InvalidCastException.
    /// </summary>
    public IScoreConditionValidator Create(IMissionScoreCondition condition) => condition.Type switch
    {
        ConditionType.MissionCompleted => new MissionCompletedValidator(),
        ConditionType.LeadTimeLessThan => new LeadTimeLessThanValidator(),
        ConditionType.PlayerDeathsNumberLessThan => new PlayerDeathsNumberLessThanValidator((IPlayerDeathsNumberLessThanCondition)condition),
        _ => throw new ArgumentOutOfRangeException(nameof(condition), $"Condition validator for '{condition.Type}' not implemented."),
    };
}
