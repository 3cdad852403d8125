/*
 * Turns time spent in the cloud into damage: each Tick advances the unit's own clock, reads the
 * curve there and sends the result to the damage service.
 */
namespace Vortane.Core.Battle.Impact;

/// <summary>A unit inside a cloud, and how long it has been there.</summary>
public sealed class CloudServerDamageTaker(IDamageService damageService, IDamageCaster damageCaster, IDamageReceiver damageReceiver, Curve damageByTime)
{
    private readonly Harm _harm = new();
    private float _elapsedSeconds;

    public IDamageReceiver DamageReceiver { get; } = damageReceiver;

    public void Tick(float deltaTime)
    {
        _elapsedSeconds += deltaTime;
        // The curve gives damage per second, so it is scaled by the frame time: 20 at this moment
        // and a frame of 0.05 s make 1 damage.
        TakeDamage(damageByTime.At(_elapsedSeconds) * deltaTime);
    }

    public void TakeDamage(float damage)
    {
        // One Harm object serves all calls, so its damage must be set before it is passed on.
        _harm.Damage = damage;
        damageService.TakeDamage(_harm, damageCaster, DamageReceiver, Vector3.Zero);
    }

    public void Reset() => _elapsedSeconds = 0;

    /// <summary>Reused in every frame.</summary>
    private sealed class Harm : IDamageSource
    {
        public float Damage { get; set; }

        public DamageType Type => DamageType.Ability;
        public float BreakShieldChance => 1;
        public float CriticalDamageChance => 0;
        public float CriticalDamageMultiplier => 0;
        public IReadOnlyList<UnitActionDamageTrigger> UnitActionDamageTriggers => [];

        public float GetDamage(float distance) => Damage;

        public float GetDistanceMultiplier(float distance) => 1;
    }
}
