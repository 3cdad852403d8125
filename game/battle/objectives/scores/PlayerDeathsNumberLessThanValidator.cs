/*
 * Compares the unit's death counter strictly: with a DeathsNumber of 3, 2 deaths pass and 3 fail.
 */
namespace Vortane.Core.Battle;

public sealed class PlayerDeathsNumberLessThanValidator(IPlayerDeathsNumberLessThanCondition condition) : IScoreConditionValidator
{
    public bool IsFulfilled(UnitNetwork unit) => unit.UnitNetworkState.DeathsCounter < condition.DeathsNumber;
}
