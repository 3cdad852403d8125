/*
 * Turns a condition's data into the validator that checks units against it.
 */
namespace Vortane.Core.Battle;

public interface IScoreConditionValidatorFactory
{
    IScoreConditionValidator Create(IMissionScoreCondition condition);
}
