/*
 * Shows damage on a practice target by letting its parts drop as health falls. Init ties the view
 * to the target and the damage service; from then on OnDamaged remembers where the last hit came
 * from, and OnHealthChanged uses that direction to throw off the parts that are due. A respawn
 * puts all parts back.
 */
namespace Vortane.Core.Battle.Client.ShootingTarget;

/// <summary>Loses one part after another while it is shot at.</summary>
public sealed class AimTargetView : ShootingTargetView
{
    private readonly Subscriptions _subscriptions = new();

    [Authored, Fill(From.Children, inactive: true)] private AimTargetViewPart[] _parts = null!;

    private Vector3 _lastAttackDir;
    private ShootingTargetNetwork _target = null!;

    public override void Init(ShootingTargetNetwork target, SharedDependencies sharedDependencies)
    {
        _target = target;
        // Otherwise a loose part would bump into the collider of the target it has just left.
        foreach (var part in _parts)
            World.Physics.Ignore(part.Collider, target.AimTarget);
        var damageService = sharedDependencies.ServiceRoster.DamageService;
        _subscriptions.Add(OnRespawn, on => target.OnRespawn += on, off => target.OnRespawn -= off);
        _subscriptions.Add<IReadOnlyHealth.Changed>(OnHealthChanged, on => target.HealthChanged += on, off => target.HealthChanged -= off);
        _subscriptions.Add(OnDamaged, on => damageService.Damaged += on, off => damageService.Damaged -= off);
        // When a client joins late, the target may already be damaged.
        OnHealthChanged(0);
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void OnHealthChanged(float difference)
    {
        var ratio = _target.Health / _target.MaxHealth;
        foreach (var part in _parts)
        {
            // With 50 of 100 health the ratio is 0.5: parts with a limit of 0.5 or 0.75 come off,
            // one with 0.25 stays. Parts already detached are skipped, or each further hit would
            // push them again.
            if (!part.Detached && part.HealthPercentLimit >= ratio)
                part.Detach(_lastAttackDir);
        }
    }

    private void OnDamaged(DamageEventData data)
    {
        // Points from the caster to the target, so parts fly away from whoever shot. If no caster
        // is found, the previous direction stays.
        if (data.ReceiverNetId == _target.NetId && World.Network.Client.Objects[data.CasterNetId] is { } caster)
            _lastAttackDir = Transform.Position - caster.Transform.Position;
    }

    private void OnRespawn(ShootingTargetNetwork target)
    {
        foreach (var part in _parts)
            part.Reset();
    }
}
