/*
 * Splits handling into an untyped entry, which AffectApplier looks up by affect type and calls,
 * and a typed one, which AffectHandler reaches by casting the data.
 */
namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>Carries out one kind of affect on a target.</summary>
public interface IAffectHandler
{
    Task HandleAsync(
        EffectAffectData data, IImpactSource source, IImpactTarget target, AffectHandlerAdditionalData additionalData, CancellationToken cancellationToken);
}

/// <inheritdoc/>
public interface IAffectHandler<in TData> where TData : ITypeEffectAffectData
{
    Task HandleAsync(
        TData data, IImpactSource source, IImpactTarget target, AffectHandlerAdditionalData additionalData, CancellationToken cancellationToken);
}
