namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>The base of handlers for one kind of affect. Each gets only the data of its kind.</summary>
public abstract class AffectHandler<TData> : IAffectHandler, IAffectHandler<TData> where TData : class, ITypeEffectAffectData
{
    public abstract Task HandleAsync(
        TData data, IImpactSource source, IImpactTarget target, AffectHandlerAdditionalData additionalData, CancellationToken cancellationToken);

    Task IAffectHandler.HandleAsync(
        EffectAffectData data, IImpactSource source, IImpactTarget target, AffectHandlerAdditionalData additionalData, CancellationToken cancellationToken) =>
        HandleAsync((TData)(ITypeEffectAffectData)data, source, target, additionalData, cancellationToken);
}
