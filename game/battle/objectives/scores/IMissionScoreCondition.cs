/*
 * Describes score conditions as data: a shared Type, plus limits in the derived interfaces that
 * need them.
 */
namespace Vortane.Core.Battle;

public interface IMissionScoreCondition
{
    ConditionType Type { get; }
}

public interface IMissionCompletedCondition : IMissionScoreCondition;

public interface ILeadTimeCondition : IMissionScoreCondition
{
    string StartArenaId { get; }
    TimeSpan LeadTime { get; }
}

public interface IPlayerDeathsNumberLessThanCondition : IMissionScoreCondition
{
    int DeathsNumber { get; }
}
