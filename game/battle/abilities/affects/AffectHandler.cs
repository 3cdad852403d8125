namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>A handler that sees only the data of its own kind of affect.</summary>
public abstract class AffectHandler<TData> : IAffectHandler, IAffectHandler<TData> where TData : class, ITypeEffectAffectData
{
    public abstract Task HandleAsync(
        TData data, IImpactSource source, IImpactTarget target, AffectHandlerAdditionalData additionalData, CancellationToken cancellationToken);

    Task IAffectHandler.HandleAsync(
        EffectAffectData data, IImpactSource source, IImpactTarget target, AffectHandlerAdditionalData additionalData, CancellationToken cancellationToken) =>
        HandleAsync((TData)(ITypeEffectAffectData)data, source, target, additionalData, cancellationToken);
}
