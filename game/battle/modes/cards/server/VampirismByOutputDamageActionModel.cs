/*
 * Heals the unit by a share of its maximum health when it deals a hit that passes the filter in
 * DamageActionModel.
 */
namespace Vortane.Core.Features.Cards.Server;

/// <inheritdoc cref="VampirismByOutputDamageCardEffectAction"/>
public sealed class VampirismByOutputDamageActionModel(
    UnitNetwork unitNetwork, VampirismByOutputDamageCardEffectAction data, TimeSpan startTime, IDamageService damageService, IHealingService healingService)
    : DamageActionModel<VampirismByOutputDamageCardEffectAction>(unitNetwork, data, startTime, damageService)
{
    protected override void OnDamaged(in DamageEventData data)
    {
        // No chance is rolled here: with a portion of 0.05, three matching hits ask for 5% of the
        // maximum health three times.
        if (data.CasterNetId == UnitNetwork.NetId)
            HealSelf(healingService, Data.HpPortionRecovery);
    }
}
