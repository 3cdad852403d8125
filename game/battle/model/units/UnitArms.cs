namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// What a unit needs to shoot: the timing, and the code that creates bullets. For a unit without a gun it does nothing.
/// </summary>
internal sealed class UnitArms(UnitNetwork unit)
{
    private SharedDependencies? _shared;
    private UnitEffectStateFactory? _effectStateFactory;

    public IShootingLogic ShootingLogic { get; private set; } = new EmptyShootingLogic();

    public UnitRangeAttackCaster? Caster { get; private set; }

    /// <param name="effectStateFactory">Null on a client.</param>
    public void Take(SharedDependencies shared, UnitEffectStateFactory? effectStateFactory)
    {
        (_shared, _effectStateFactory) = (shared, effectStateFactory);
        if (unit.RangeWeapon is null)
        {
            ShootingLogic = new EmptyShootingLogic();
            return;
        }

        ShootingLogic = new ShootingLogic(unit);
        if (Caster.Exists())
            return;
        Caster = unit.SceneObject.Add<UnitRangeAttackCaster>();
        Caster.Init(unit, shared.ServiceRoster.DamageService, shared.AimTargetFinder, shared.BulletProcessors, effectStateFactory);
    }

    public void PutDown()
    {
        ShootingLogic = new EmptyShootingLogic();
        Caster.Destroy();
        Caster = null;
        _shared = null;
    }

    /// <summary>
    /// Called when the unit has got another config, as bosses do. Only getting or losing a gun matters here: when one
    /// gun replaces another, most of the bullets' values stay those of the first; see
    /// <see cref="UnitPhaseConfig.UnitConfig"/>.
    /// </summary>
    public void Exchange()
    {
        if (_shared is not { } shared || ShootingLogic is ShootingLogic == unit.RangeWeapon is not null)
            return;
        var effectStateFactory = _effectStateFactory;
        PutDown();
        Take(shared, effectStateFactory);
    }
}
