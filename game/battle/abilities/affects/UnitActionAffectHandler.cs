namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>Pushes the target about, by a hit that takes no health.</summary>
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
