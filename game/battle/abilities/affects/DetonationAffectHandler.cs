/*
 * Swaps status effects on the target for others and deals one combined hit for it. HandleAsync
 * tries each configured replacement in turn, sums the damage of those whose effect was found, and
 * lets their number choose the damage type.
 */
namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>Detonates status effects of the target: each does damage and leaves another effect, or none.</summary>
public sealed class DetonationAffectHandler(UnitEffectStateFactory effectStateFactory, IDamageService damageService)
    : AffectHandler<IDetonationEffectAffectData>
{
    public override Task HandleAsync(
        IDetonationEffectAffectData data, IImpactSource source, IImpactTarget target, AffectHandlerAdditionalData additionalData,
        CancellationToken cancellationToken)
    {
        if (target is not IUnitEffectReceiver effects)
            return Task.CompletedTask;
        var (damage, count) = (0f, 0);
        foreach (var replacement in data.UnitEffectReplacements)
        {
            if (!TryReplaceUnitEffect(replacement, source, effects))
                continue;
            damage += replacement.Damage;
            count++;
        }

        // Two replacements of 10 and 15 make one hit of 25 with ReplacementX2; a total of 0 causes
        // no hit.
        if (damage > 0 && source is IDamageCaster caster && target is IDamageReceiver receiver)
            damageService.TakeDamage(new DamageSourceDTO(damage, TypeOf(count), 1), caster, receiver, Vector3.Zero);
        return Task.CompletedTask;
    }

    /// <summary>
    /// One replacement, or more than four, gives the plain type.
    /// </summary>
    private static DamageType TypeOf(int count) => count switch
    {
        2 => DamageType.ReplacementX2,
        3 => DamageType.ReplacementX3,
        4 => DamageType.ReplacementX4,
        _ => DamageType.Replacement,
    };

    private bool TryReplaceUnitEffect(UnitEffectReplacementData replacement, IImpactSource source, IUnitEffectReceiver target)
    {
        if (!target.TryGetUnitEffect(replacement.ReplaceableEffect, out _))
            return false;
        // Removed first, because removal goes by type and could also take a new effect of the same
        // type.
        target.ServerRemoveUnitEffects(replacement.ReplaceableEffect.Type);
        if (replacement.ReplacingEffect is { } next && source.Identity is { } identity)
            target.ServerAddUnitEffect(effectStateFactory.Create(next, identity));
        // True even if nothing took the effect's place, so its damage still counts.
        return true;
    }
}
