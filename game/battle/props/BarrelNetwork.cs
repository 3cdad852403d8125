namespace Vortane.Core.Battle.Shared;

/// <summary>
/// Burns down once it has been hit, and explodes a moment after its health is gone. All damage is attributed to the
/// last unit that hit it.
/// </summary>
public sealed class BarrelNetwork : ShootingTargetNetwork, IEnergyCapsuleSource
{
    private const float FireInterval = 1;

    private readonly HashSet<IAimTarget> _reached = [];

    [Authored] private float _explosionRadius;

    /// <summary>At least and at most, in seconds.</summary>
    [Authored] private Vector2 _deathDelay;

    /// <summary>With 0 it does not burn.</summary>
    [Authored] private float _selfDamagePerSecond;

    [Authored] private List<BarrelDamageParams> _damageParams = [];
    [Authored] private EnergyCapsuleConfig? _energyCapsuleConfig;

    private uint _lastDamageCasterId;
    private Routine? _fireDamageRoutine;

    public override ImpactTargetType ImpactTargetType => ImpactTargetType.Barrel;

    public EnergyCapsuleConfig? EnergyCapsuleForDeath => _energyCapsuleConfig;

    private IDamageService? DamageService => SharedDependencies?.ServiceRoster.DamageService;

    /// <summary>The barrel itself, when that unit has left.</summary>
    private IDamageCaster LastDamageCaster =>
        SharedDependencies?.UnitCollections.Get<uint>().TryGet(_lastDamageCasterId, out var unit) == true ? unit : this;

    protected override void OnConstructed()
    {
        if (DamageService is { } service)
            service.Damaged += OnDamaged;
    }

    protected override void OnDestroyed()
    {
        if (DamageService is { } service)
            service.Damaged -= OnDamaged;
    }

    /// <summary>It stays standing until it explodes.</summary>
    protected override void ServerDeath()
    {
        if (!CheckServer())
            return;
        _fireDamageRoutine?.Stop();
        _fireDamageRoutine = null;
        this.After(World.Random.Range(_deathDelay.X, _deathDelay.Y), DelayedDeath);
    }

    private void OnDamaged(DamageEventData data)
    {
        if (data.ReceiverNetId != NetId)
            return;
        _lastDamageCasterId = data.CasterNetId;
        if (IsServer && !IsDead && !_selfDamagePerSecond.Near(0) && _fireDamageRoutine is not { IsRunning: true })
            _fireDamageRoutine = this.Run(Burn);
    }

    private async Task Burn(CancellationToken token)
    {
        var fire = new DamageSourceDTO(_selfDamagePerSecond, DamageType.Ability, breakShieldChance: 1);
        while (!IsDead)
        {
            await Wait.Seconds(FireInterval, token);
            DamageService?.TakeDamage(fire, LastDamageCaster, this, FocusPoint);
        }
    }

    private void DelayedDeath()
    {
        if (SharedDependencies is null)
            return;
        DieEverywhere();
        var hits = PhysicHelper.HitResults;
        var count = World.Physics.SweepAll(Position, _explosionRadius, Vector3.UnitY, float.PositiveInfinity, hits);
        // Copied first: a target that is hit may explode itself and use the same buffer. A target with two colliders is
        // hit once.
        for (var i = 0; i < count; i++)
        {
            if (SharedDependencies.AimTargetColliderCollection.TryGet(hits[i].Collider, out var target) && !ReferenceEquals(target, this))
                _reached.Add(target);
        }

        var reached = _reached.ToArray();
        _reached.Clear();
        foreach (var target in reached)
        {
            if (!target.IsDestroyedOrDead && _damageParams.Find(entry => entry.FilterParams.IsMatching(target)) is { DamageSource: { } source })
                DamageService?.TakeDamage(source, LastDamageCaster, target, target.FocusPoint);
        }
    }
}
