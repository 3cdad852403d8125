namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>
/// Heals or hurts the target, at once or over a time. Once begun it runs to its end, even if the ability is
/// interrupted.
/// </summary>
public sealed class StatAffectHandler(IDamageService damageService, IHealingService healingService, Clock clock) : AffectHandler<IEffectAffectStatData>
{
    private delegate void HandleAction(float health);

    public override Task HandleAsync(
        IEffectAffectStatData data, IImpactSource source, IImpactTarget target, AffectHandlerAdditionalData additionalData, CancellationToken cancellationToken)
    {
        var duration = data.StatDurationData!;
        switch (duration.Type)
        {
            case EffectAffectDurationData.DurationType.Instantly:
                HandleInstantly(data.Health, source, target);
                return Task.CompletedTask;
            case EffectAffectDurationData.DurationType.ContinuousFor:
                return HandleContinuousAsync(data.Health, duration.Duration, HandleLiving);
            case EffectAffectDurationData.DurationType.RepeatableFor:
                return HandleRepeatableAsync(data.Health, duration.RepeatCooldown, duration.RepeatCount, HandleLiving);
            default:
                throw new ArgumentOutOfRangeException(nameof(EffectAffectDurationData.DurationType), duration.Type, null);
        }

        // The target may have died meanwhile, and healing would bring it back to life.
        void HandleLiving(float health)
        {
            if (target is not IHealingReceiver { State.IsDead: true })
                HandleInstantly(health, source, target);
        }
    }

    private static async Task HandleRepeatableAsync(float health, TimeSpan repeatCooldown, float repeatCount, HandleAction handleAction)
    {
        for (var i = 0; i < repeatCount; i++)
        {
            handleAction(health);
            await Wait.Seconds(repeatCooldown.TotalSeconds);
        }
    }

    /// <summary>One part in each frame, in real time. The last part may exceed the total a little.</summary>
    private async Task HandleContinuousAsync(float health, TimeSpan duration, HandleAction handleAction)
    {
        var (start, applied) = (clock.RealNow, 0.0);
        while (applied < duration.TotalSeconds)
        {
            var step = clock.RealNow - start - applied;
            handleAction(health * (float)Math.Max(0, step / duration.TotalSeconds));
            applied += step;
            await Wait.NextFrame();
        }
    }

    private void HandleInstantly(float health, IImpactSource source, IImpactTarget target)
    {
        if (!source.Exists() || !target.Exists())
            return;
        // Mines and rockets can do damage, but not heal.
        if (health > 0 && target is IHealingReceiver healed && source is IHealingCaster healer)
            healingService.Heal(new HealingSourceDto(health, HealingType.Ability), healer, healed);
        else if (health < 0 && target is IDamageReceiver hurt && source is IDamageCaster caster)
            damageService.TakeDamage(new DamageSourceDTO(-health, DamageType.Ability, 1), caster, hurt, Vector3.Zero);
    }
}
