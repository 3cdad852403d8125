/*
 * Turns the units reported by an ObjectCatcher into damage while a run lasts. ComponentConstructor
 * must come first, since it builds the CaughtUnits that Init starts and Deinit disposes. Init also
 * stores the running unit and the damage source, which OnCaught hands to the damage service for
 * each unit caught.
 */
namespace Vortane.Core.Battle.Impact;

/// <summary>
/// Hurts the units that a running unit runs into, once for each collision. The filters of its catcher decide which
/// ones.
/// </summary>
public sealed class AttackComponent : SceneComponent
{
    private readonly ILogger<AttackComponent> _logger = LoggerFactory.CreateLogger<AttackComponent>();

    [Authored, Fill(From.Own | From.Children)] private ObjectCatcher _objectCatcher = null!;

    private UnitNetwork? _unit;
    private IDamageSource? _damageSource;
    private IDamageService _damageService = null!;
    private CaughtUnits _caughtUnits = null!;

    public float Damage { get; set; }

    public UnitActionDamageTrigger[] DamageActions { get; set; } = [];

    public float Radius
    {
        // Reads as 0 when the catcher has no sphere collider; setting it then has no effect.
        get => _objectCatcher.Get<SphereCollider>()?.Radius ?? 0;
        set
        {
            if (_objectCatcher.Get<SphereCollider>() is { } sphere)
                sphere.Radius = value;
        }
    }

    [Inject]
    public void ComponentConstructor(IReadOnlyObjectCollection<Collider, UnitNetwork> units, IDamageService damageService)
    {
        _damageService = damageService;
        _caughtUnits = new(_objectCatcher, units);
        _caughtUnits.Entered += OnCaught;
    }

    public void Init(UnitNetwork unit)
    {
        _unit = unit;
        // Damage and DamageActions are read here, so they must be set before Init; a later change
        // to Damage only counts from the next run.
        _damageSource = new DamageSourceDTO(Damage, DamageType.Ability, DamageActions, 1);
        _caughtUnits.Start();
        _logger.LogInfo("Initialized");
    }

    /// <summary>
    /// RunServerLogicComponent calls this whenever the unit stands still, even if no Init came
    /// before, and a later Init starts the same CaughtUnits again.
    /// </summary>
    public void Deinit()
    {
        _unit = null;
        _damageSource = null;
        _caughtUnits.Dispose();
        _logger.LogInfo("Deinitialized");
    }

    /// <summary>
    /// The field is still null if the object is destroyed before injection.
    /// </summary>
    protected override void WhenDestroyed() => _caughtUnits?.Dispose();

    private void OnCaught(UnitNetwork target)
    {
        // Drops a catch that comes outside a run, or when either unit no longer exists.
        if (!_unit.Exists() || _damageSource is null || !target.Exists())
            return;
        _logger.LogInfo($"Taking Damage to {target.NetId}");
        _damageService.TakeDamage(_damageSource, _unit, target, Vector3.Zero);
    }
}
