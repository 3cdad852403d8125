/*
 * Pairs a score config with the injected validator factory, which the score uses when it is
 * evaluated.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class MissionScoreFactory(IScoreConditionValidatorFactory validatorFactory) : IMissionScoreFactory
{
    public IMissionScore Create(IMissionScoreConfig config) => new MissionScore(config, validatorFactory);
}
