/*
 * Takes hits off the receivers' health and tells listeners about them. TakeDamage lets the
 * calculator work out the hit and, on the server, changes the health and runs the source's
 * triggers; KillInstantly builds a fatal hit itself. Both end in RaiseEverywhere, which raises the
 * events locally and, on the server, sends the same data to the clients, where RaiseOnClients
 * raises them.
 */
namespace Vortane.Core.Services;

/// <inheritdoc cref="IDamageService"/>
public sealed class DamageService : NetComponent, IDamageService
{
    private DamageCalculator? _calculator;

    public event Action<DamageEventData>? Damaged;
    public event Action<DiedEventData>? Died;
    public event Action<BlockEventData>? Blocked;

    private DamageCalculator Calculator => _calculator ??= new(World.Random);

    public void TakeDamage(IDamageSource source, IDamageCaster caster, IDamageReceiver receiver, Vector3 hitPoint)
    {
        // Such a hit raises no event at all, so a receiver that is already dead does not cause
        // Died again.
        if (receiver.DamageImmunity || receiver.State.IsInvincible || receiver.State.IsDead)
            return;
        var data = Calculator.Calc(source, caster, receiver, hitPoint);
        if (IsServer && !data.IsBlocked)
        {
            // The hit has to be calculated before this line, since IsFatal compares the damage
            // with the health before the hit.
            receiver.State.Health -= data.Damage;
            // A boss that has entered its next phase instead does not fall.
            if (!data.IsFatal || receiver.State.IsDead)
                RunTriggers(source.UnitActionDamageTriggers, data, receiver, caster.Position);
        }

        RaiseEverywhere(data);
    }

    public void KillInstantly(IDamageCaster caster, IDamageReceiver receiver)
    {
        if (!CheckServer())
            return;
        // Read before it is cleared, because it is reported as the damage: a unit with 35 health
        // left shows a hit of 35.
        var health = receiver.State.Health;
        receiver.State.Health = 0;
        RaiseEverywhere(new(caster.Identity?.NetId ?? 0, receiver.Identity?.NetId ?? 0, IsBlocked: false, IsCritical: false, IsFatal: true, health, DamageType.Fire, 1, 1));
    }

    /// <summary>Sent to all clients that see the hit, for its sound, its number and its direction.</summary>
    [ClientCall]
    public void RaiseOnClients(DamageData data)
    {
        // A host already has the event from the server's side.
        if (!Relay(data) && IsClientOnly)
            Raise(data);
    }

    private static void RunTriggers(IReadOnlyList<UnitActionDamageTrigger> triggers, in DamageData data, IDamageReceiver receiver, Vector3 casterPosition)
    {
        for (var i = 0; i < triggers.Count; i++)
        {
            var trigger = triggers[i];
            // A hit counts as one kind only, and fatal goes before critical: a fatal critical hit
            // runs the triggers for fatal damage and not those for critical damage.
            if (data.IsFatal ? trigger.IsFatalDamage : data.IsCritical ? trigger.IsCriticalDamage : trigger.IsDamage)
                receiver.TryExecuteUnitAction(trigger.ActionType, casterPosition);
        }
    }

    private void RaiseEverywhere(in DamageData data)
    {
        Raise(data);
        if (IsServer)
            RaiseOnClients(data);
    }

    private void Raise(in DamageData data)
    {
        // A blocked hit raises Blocked alone, without Damaged.
        if (data.IsBlocked)
        {
            Blocked?.Invoke(new(data.CasterId, data.ReceiverId, data.DamageZoneMultiplier));
            return;
        }

        Damaged?.Invoke(new(
            data.CasterId, data.ReceiverId, data.DamageType, data.Damage, data.IsCritical, data.DamageZoneMultiplier, data.DamageByDistanceMultiplier));
        // Raised after Damaged, so listeners know the last hit before they hear of the death.
        if (data.IsFatal)
            Died?.Invoke(new(data.CasterId, data.ReceiverId));
    }
}
