/*
 * Adds the configured effect to the unit itself when it receives a matching hit and the roll
 * succeeds. DamageActionModel has already checked the kind of hit.
 */
namespace Vortane.Core.Features.Cards.Server;

/// <inheritdoc cref="UnitEffectApplyByInputDamageCardEffectAction"/>
public sealed class UnitEffectByInputDamageActionModel(
    UnitNetwork unitNetwork, UnitEffectApplyByInputDamageCardEffectAction data, TimeSpan startTime, IDamageService damageService, IRandom random,
    UnitEffectStateFactory effectStateFactory)
    : DamageActionModel<UnitEffectApplyByInputDamageCardEffectAction>(unitNetwork, data, startTime, damageService)
{
    protected override void OnDamaged(in DamageEventData data)
    {
        // The receiver is compared first, so hits on others draw no random number. With a chance
        // of 0.25, a roll of 0.2 goes on and 0.3 returns.
        if (data.ReceiverNetId != UnitNetwork.NetId || random.Range(0f, 1f) > Data.Chance)
            return;
        // Logged before the check below, so the line also appears when the unit can't receive the
        // effect.
        Logger.Info($"Applying effect \"{Data.EffectConfig.Name}\" to self", LogTag);
        if (UnitNetwork.CanReceiveUnitEffect(Data.EffectConfig))
            UnitNetwork.ServerAddUnitEffect(effectStateFactory.Create(Data.EffectConfig, UnitNetwork.Identity));
    }
}
