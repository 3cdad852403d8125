namespace Vortane.Core.Services;

/// <summary>
/// Every hit of a battle goes through it. It does not check whether a target may be hurt: that is up to the caller.
/// </summary>
public interface IDamageService
{
    event Action<DamageEventData>? Damaged;
    event Action<DiedEventData>? Died;
    event Action<BlockEventData>? Blocked;

    /// <summary>On a client it only raises the events with the calculated damage; only the server changes health.</summary>
    void TakeDamage(IDamageSource source, IDamageCaster caster, IDamageReceiver receiver, Vector3 hitPoint);

    /// <summary>Takes all health, whatever protection the receiver has.</summary>
    void KillInstantly(IDamageCaster caster, IDamageReceiver receiver);
}
