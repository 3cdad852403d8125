/*
 * Adds each configured buff that the target accepts, and does nothing if the source has no
 * identity or the target can't receive effects.
 */
namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>Puts status effects on the target.</summary>
public sealed class BuffAffectHandler(UnitEffectStateFactory effectStateFactory) : AffectHandler<IEffectAffectBuffData>
{
    public override Task HandleAsync(
        IEffectAffectBuffData data, IImpactSource source, IImpactTarget target, AffectHandlerAdditionalData additionalData, CancellationToken cancellationToken)
    {
        if (source.Identity is not { } identity || target is not IUnitEffectReceiver receiver)
            return Task.CompletedTask;
        foreach (var config in data.Buffs)
        {
            // Asked right before each addition, so the answer can depend on buffs added earlier in
            // this loop.
            if (receiver.CanReceiveUnitEffect(config))
                receiver.ServerAddUnitEffect(effectStateFactory.Create(config, identity));
        }

        return Task.CompletedTask;
    }
}
