/*
 * Adds the configured effect to what the unit has hit, if the roll succeeds. The receiver is
 * looked up by its network id among the aim targets, and the effect's state is created with the
 * identity of the unit, not of the target.
 */
namespace Vortane.Core.Features.Cards.Server;

/// <inheritdoc cref="UnitEffectApplyByOutputDamageCardEffectAction"/>
public sealed class UnitEffectByOutputDamageActionModel(
    UnitNetwork unitNetwork, UnitEffectApplyByOutputDamageCardEffectAction data, TimeSpan startTime, IDamageService damageService, IRandom random,
    UnitEffectStateFactory effectStateFactory, IReadOnlyObjectCollection<uint, IAimTarget> aimTargets)
    : DamageActionModel<UnitEffectApplyByOutputDamageCardEffectAction>(unitNetwork, data, startTime, damageService)
{
    protected override void OnDamaged(in DamageEventData data)
    {
        // Hits by others, and receivers that aren't among the aim targets, are dropped before the
        // roll.
        if (data.CasterNetId != UnitNetwork.NetId || !aimTargets.TryGet(data.ReceiverNetId, out var target) || random.Range(0f, 1f) > Data.Chance)
            return;
        Logger.Info($"Applying effect \"{Data.EffectConfig.Name}\" to \"{data.ReceiverNetId}\"", LogTag);
        // If the target can't receive the effect, nothing is added, though the line above is
        // already logged.
        if (target.CanReceiveUnitEffect(Data.EffectConfig))
            target.ServerAddUnitEffect(effectStateFactory.Create(Data.EffectConfig, UnitNetwork.Identity));
    }
}
