/*
 * Turns a health share into an absolute amount for the healing service, and does nothing unless
 * the source can heal and the target can be healed.
 */
namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>Heals the target by a share of its maximum health.</summary>
public sealed class HealPercentAffectHandler(IHealingService healingService) : AffectHandler<IEffectAffectHealPercentData>
{
    public override Task HandleAsync(
        IEffectAffectHealPercentData data, IImpactSource source, IImpactTarget target, AffectHandlerAdditionalData additionalData,
        CancellationToken cancellationToken)
    {
        // HealPercent is used as a fraction: 0.25 with a maximum of 200 heals 50.
        if (source is IHealingCaster healer && target is IHealingReceiver healed)
            healingService.Heal(new HealingSourceDto(healed.State.MaxHealth * data.HealPercent, HealingType.Ability), healer, healed);
        return Task.CompletedTask;
    }
}
