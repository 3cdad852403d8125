namespace Vortane.Core.Services;

/// <summary>
/// Every hit of a battle goes through it. It does not ask who may hurt whom: that lies in the caller's choice of targets.
/// </summary>
public interface IDamageService
{
    event Action<DamageEventData>? Damaged;
    event Action<DiedEventData>? Died;
    event Action<BlockEventData>? Blocked;

    /// <summary>On a client it only tells its listeners what it has worked out; health is the server's.</summary>
    void TakeDamage(IDamageSource source, IDamageCaster caster, IDamageReceiver receiver, Vector3 hitPoint);

    /// <summary>Takes all health, whatever protects the receiver.</summary>
    void KillInstantly(IDamageCaster caster, IDamageReceiver receiver);
}
