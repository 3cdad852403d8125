namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>Does what one kind of affect does to a target.</summary>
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
