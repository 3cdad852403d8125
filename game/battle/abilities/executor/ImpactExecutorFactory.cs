/*
 * Wires up an executor for an ability, with one effect executor for each of its effects; the two
 * finders are made once and shared by them.
 */
namespace Vortane.Core.Battle.Server.Impact;

/// <summary>Makes the executors for the abilities of one caster.</summary>
public sealed class ImpactExecutorFactory(
    IImpactSource source, ObjectFinder<IImpactTarget> objectFinder, AffectApplier affectApplier, DurationCalculator durationCalculator)
{
    private readonly AffectedTargetsFinder _affectedTargetsFinder = new(source, objectFinder);
    private readonly TargetPositionsFinder _targetPositionsFinder = new(source, objectFinder);

    /// <summary>
    /// The timer is not started here, because the executor has to subscribe to it first.
    /// </summary>
    public ImpactExecutor Create(ImpactConfig impactConfig) => new(
        impactConfig,
        new Timer(impactConfig.CastDuration, ignoreTimeScale: false),
        impactConfig.Effects.ToDictionary(
            effect => effect,
            effect => new EffectExecutor(source, effect, affectApplier, durationCalculator, _affectedTargetsFinder, _targetPositionsFinder)));
}
