/*
 * Works out one hit and returns it as DamageData. Calc first finds the zone that was hit; a shield
 * ends the calculation with a blocked hit of no damage. Otherwise the damage at the distance is
 * multiplied by the zone, type, critical and attack multipliers, and then reduced or raised by the
 * receiver's defense.
 */
namespace Vortane.Core.Services;

/// <summary>Calculates a hit. It changes nothing.</summary>
public sealed class DamageCalculator(RandomSource random)
{
    public DamageData Calc(IDamageSource source, IDamageCaster damageCaster, IDamageReceiver damageReceiver, Vector3 hitPoint)
    {
        // A chance of 1 makes a shield count as the default zone, so such a caster is not blocked.
        var zone = damageReceiver.GetDamageZone(hitPoint, damageCaster.IgnoreEnemyDamageZone ? 1 : source.BreakShieldChance);
        var casterId = damageCaster.Identity?.NetId ?? 0;
        var receiverId = damageReceiver.Identity?.NetId ?? 0;
        // Drawn before the shield test, so a blocked hit can use up a random number too.
        var isCritical = source.CriticalDamageChance > 0 && source.CriticalDamageChance >= random.Range(0f, 1f);
        if (zone.IsShield)
            return new(casterId, receiverId, IsBlocked: true, IsCritical: false, IsFatal: false, 0, source.Type, 0, 1);

        // The multiplier of a zone applies only to bullets; for other damage a zone matters only as a shield.
        var multiplier = source.Type == DamageType.Range ? zone.Multiplier : 1;
        multiplier *= damageReceiver.GetDamageMultiplier(source.Type);
        if (isCritical)
            multiplier *= source.CriticalDamageMultiplier;
        var distance = damageCaster.PiercingBullets ? 0 : Vector3.Distance(damageCaster.Position, hitPoint);
        var raw = multiplier * source.GetDamage(distance) * damageCaster.AttackMultiplier;
        // Raw damage of 40 at defense 1.5 gives 40 * 0.5 = 20. Above 2 the factor is negative, and
        // Max keeps the hit from adding health.
        var damage = Math.Max(raw * (2 - damageReceiver.State.Defense), 0);
        // With 30 health, 45 damage leaves -15, which is raised to 0 and counts as fatal.
        var isFatal = Math.Max(damageReceiver.State.Health - damage, 0).Near(0);
        return new(casterId, receiverId, IsBlocked: false, isCritical, isFatal, damage, source.Type, zone.Multiplier, source.GetDistanceMultiplier(distance));
    }
}
