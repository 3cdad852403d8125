/*
 * The catcher reports units through _caughtUnits; OnCaught and OnLost keep _damageTakers in step
 * with who is inside, and Frame ticks each entry. Entries come from a pool that OnInit builds for
 * the current unit, so OnInit has to run after injection and before any unit is caught.
 */
namespace Vortane.Core.Battle.Impact;

/// <summary>
/// A cloud round its unit that hurts all units inside, as long as its own unit lives. The filters of its catcher decide
/// which units it affects.
/// </summary>
public sealed class CloudServerLogicComponent : UnitServerModuleComponent
{
    private readonly ILogger<CloudServerLogicComponent> _logger = LoggerFactory.CreateLogger<CloudServerLogicComponent>();
    private readonly List<CloudServerDamageTaker> _damageTakers = [];

    [Authored] private CloudConfig _config = null!;
    [Authored, Fill(From.Own | From.Children)] private ObjectCatcher _catcher = null!;

    private IDamageService _damageService = null!;
    private CaughtUnits _caughtUnits = null!;
    private CloudServerDamageTakerPool _damageTakerPool = null!;

    [Inject]
    public void ComponentConstructor(IDamageService damageService, IReadOnlyObjectCollection<Collider, UnitNetwork> units)
    {
        _damageService = damageService;
        _caughtUnits = new(_catcher, units);
        _caughtUnits.Entered += OnCaught;
        _caughtUnits.Left += OnLost;
        _logger.LogInfo("Constructed");
    }

    protected override void OnInit(UnitNetwork unit)
    {
        // The pool and the radius are set before Start, because OnCaught takes entries from the
        // pool as soon as units are reported.
        _damageTakerPool = new(_damageService, unit, _config.DamageByTime);
        // A catcher without a sphere collider keeps its own shape, and the configured radius has
        // no effect.
        if (_catcher.Get<SphereCollider>() is { } sphere)
            sphere.Radius = _config.Radius;
        _caughtUnits.Start();
        _logger.LogInfo("Initialized");
    }

    protected override void OnDeinit()
    {
        _caughtUnits.Dispose();
        _damageTakers.Clear();
        _logger.LogInfo("Deinitialized");
    }

    protected override void Frame()
    {
        if (Unit is null || Unit.IsDestroyedOrDead || _damageTakers.Count == 0)
            return;
        // A unit that is killed may leave the list at once.
        for (var i = _damageTakers.Count - 1; i >= 0; i--)
        {
            // One tick can remove several entries. With three entries, if the tick at index 2
            // removes two, index 1 is skipped and index 0 still ticks.
            if (i < _damageTakers.Count)
                _damageTakers[i].Tick(World.Clock.Delta);
        }
    }

    private void OnCaught(UnitNetwork unit)
    {
        _damageTakers.Add(_damageTakerPool.Get(unit));
        _logger.LogInfo($"Started damage taking for receiver {unit.NetId}");
    }

    private void OnLost(UnitNetwork unit)
    {
        // The list is searched by reference, since it holds takers and not units; a unit without
        // an entry is ignored.
        var index = _damageTakers.FindIndex(taker => ReferenceEquals(taker.DamageReceiver, unit));
        if (index < 0)
            return;
        var taker = _damageTakers[index];
        _damageTakers.RemoveAt(index);
        // Release sets the time inside back to zero, so the entry must be out of the list first.
        _damageTakerPool.Release(taker);
        _logger.LogInfo($"Stopped damage taking for receiver {unit.NetId}");
    }
}
