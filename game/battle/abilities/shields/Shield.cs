/*
 * ServerInit stores the host's id and faction in synced variables and runs SharedInit; a client
 * that is not also the server runs SharedInit when it starts, so a host does so only once.
 * SharedInit exempts the units of its own faction from the collider and adds the shield to the
 * bullet processors, where Process cuts short the step of an enemy bullet. LateFrame then keeps
 * the shield on its host, and WhenDestroyed undoes both registrations.
 */
namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>
/// Stands round its host and moves with it. It stops the bullets of the other side and keeps its robots out; its own
/// side can walk and shoot through it.
/// </summary>
public sealed class Shield : NetComponent, IShield, IBulletProcessor
{
    private readonly SyncVar<uint> _hostUnitId = new();
    private readonly SyncVar<BattleUnitType> _faction = new();

    /// <summary>On a layer that no shot checks: only <see cref="Process"/> stops bullets.</summary>
    [Authored] private Collider _collider = null!;

    [Authored] private float _lifeTime;
    [Authored] private Transform _view = null!;

    /// <summary>The action that it forces on enemies near it when it is raised.</summary>
    [Authored] private UnitActionTypes _startActionType = UnitActionTypes.UltraDamage;

    [Authored] private float _startActionRadius = 5;

    private IReadOnlyObjectCollection<uint, UnitNetwork> _units = null!;
    private BulletProcessors _bulletProcessors = null!;
    private LayerMask _physicMask;

    public TimeSpan LifeTime => _lifeTime.ToTimeSpan();

    public EntityType Type => EntityType.Shield;

    public NetObject Identity => NetObject;

    SceneObject? ISceneObject.SceneObject => this.Exists() ? SceneObject : null;

    [Inject]
    public void ComponentConstructor(SharedDependencies sharedDependencies) =>
        (_units, _bulletProcessors) = (sharedDependencies.UnitCollections.Get<uint>(), sharedDependencies.BulletProcessors);

    /// <summary>On the server, before it is spawned.</summary>
    public void ServerInit(UnitNetwork hostUnit)
    {
        if (!CheckServer())
            return;
        // Both values must be set before SharedInit, because LetThrough compares each unit with
        // the faction.
        _hostUnitId.Value = hostUnit.NetId;
        _faction.Value = hostUnit.UnitType;
        SharedInit();
        // Loops over a copy, so that a forced action which adds or removes units can't break the
        // enumeration.
        foreach (var unit in _units.Values.ToArray())
        {
            // The edge counts as inside: with a radius of 5, an enemy exactly 5 away is affected
            // and one at 5.1 is not.
            if (unit.UnitType != _faction.Value && Vector3.Distance(unit.Position, Transform.Position) <= _startActionRadius)
                unit.TryExecuteUnitAction(_startActionType, Transform.Position);
        }
    }

    public void Process(BulletData bullet, UnitNetwork unit, ref float step)
    {
        if (unit.UnitType == _faction.Value)
            return;
        // The buffer is shared, so only the first count entries belong to this ray.
        var hits = PhysicHelper.HitResults;
        var count = World.Physics.RayAll(bullet.Position, bullet.Direction, step, hits, _physicMask);
        for (var i = 0; i < count; i++)
        {
            // The mask covers a whole layer, so the ray may also hit other colliders there, which
            // are passed over.
            if (hits[i].Collider != _collider)
                continue;
            // With a step of 2 and a hit at 0.7, both the caller's step and the bullet's distance
            // become 0.7.
            step = bullet.Distance = hits[i].Distance;
            return;
        }
    }

    protected override void WhenClientStarts()
    {
        if (IsClientOnly)
            SharedInit();
        _view.SceneObject.Active = true;
    }

    protected override void LateFrame()
    {
        // Without its host, the shield stays where it was last placed.
        if (!_units.TryGet(_hostUnitId.Value, out var host) || !host.Exists())
            return;
        Transform.Position = host.Position;
        // The view follows the host's view container rather than its position, so that it stays
        // with what the player sees.
        _view.Position = host.ViewSpawner.ViewContainer.Position;
    }

    protected override void WhenDestroyed()
    {
        // The unit collection would otherwise go on calling LetThrough on a destroyed shield.
        _units.Added -= LetThrough;
        _bulletProcessors.Remove(this);
    }

    private void SharedInit()
    {
        foreach (var unit in _units)
            LetThrough(unit);
        // Sets only the bit of the collider's layer: layer 3 would give 1 << 3 = 8.
        _physicMask = new LayerMask(1u << _collider.SceneObject.Layer);
        // The loop above covers the units already present, and this those that join later.
        _units.Added += LetThrough;
        _bulletProcessors.Add(this);
        // Switched on last, when the present units of its own side are already exempt and can't be
        // pushed by it.
        _collider.SwitchedOn = true;
    }

    private void LetThrough(UnitNetwork unit)
    {
        // Enemies stay blocked. A unit that lacks either collider at this moment gets no exemption
        // at all.
        if (unit.UnitType != _faction.Value || unit.Body is not { } body || unit.AimTarget is not { } aimTarget)
            return;
        World.Physics.Ignore(_collider, body);
        World.Physics.Ignore(_collider, aimTarget);
    }
}
