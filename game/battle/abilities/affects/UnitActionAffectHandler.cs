/*
 * Sends the configured action triggers through the damage service as a hit of 0 damage. Nothing
 * happens if the call is already cancelled, the target can't take damage or the source can't cause
 * it.
 */
namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>Makes the target react to a hit without damage, such as being pushed.</summary>
public sealed class UnitActionAffectHandler(IDamageService damageService) : AffectHandler<IEffectAffectUnitActionData>
{
    public override Task HandleAsync(
        IEffectAffectUnitActionData data, IImpactSource source, IImpactTarget target, AffectHandlerAdditionalData additionalData,
        CancellationToken cancellationToken)
    {
        if (!cancellationToken.IsCancellationRequested && target is IDamageReceiver receiver && source is IDamageCaster caster)
            damageService.TakeDamage(new DamageSourceDTO(0, DamageType.Ability, data.ActionTriggers, 1), caster, receiver, Vector3.Zero);
        return Task.CompletedTask;
    }
}
