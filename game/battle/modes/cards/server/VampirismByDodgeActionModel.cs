/*
 * Heals the unit by a share of its maximum health after a dodge that passes the roll in
 * DodgeActionModel; HealSelf does nothing for a dead unit.
 */
namespace Vortane.Core.Features.Cards.Server;

/// <inheritdoc cref="VampirismByDodgeCardEffectAction"/>
public sealed class VampirismByDodgeActionModel(
    UnitNetwork unitNetwork, VampirismByDodgeCardEffectAction data, TimeSpan startTime, IRandom random, IHealingService healingService)
    : DodgeActionModel<VampirismByDodgeCardEffectAction>(unitNetwork, data, startTime, random, data.Chance)
{
    protected override void OnDodged() => HealSelf(healingService, Data.HpPortionRecovery);
}
