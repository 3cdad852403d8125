/*
 * Keeps a list of the player units inside a trigger area and announces each arrival and departure.
 * CaughtUnits turns what the catcher touches into units and calls Register and Unregister, which
 * filter them and raise the scene events. Enabling starts the catching from an empty list and
 * disabling ends it; subclasses add their part through the Inner methods, which run last.
 */
namespace Vortane.Core.Battle.Shared;

/// <summary>Counts the players' units in an area, while it is enabled.</summary>
public abstract class AreaOfInterestComponent : Component, IAreaOfInterest
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private ObjectCatcher _catcher = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private SphereCollider _collider = null!;

    private readonly List<UnitNetwork> _visitors = [];
    private CaughtUnits _caughtUnits = null!;

    public int AreaVisitorsCount => _visitors.Count;

    [field: Authored] public SceneEvent<UnitNetwork> VisitorRegistered { get; private set; } = new();
    [field: Authored] public SceneEvent<UnitNetwork> VisitorUnregistered { get; private set; } = new();

    [Inject]
    public void ComponentConstructor(IReadOnlyObjectCollection<Collider, UnitNetwork> units)
    {
        _caughtUnits = new(_catcher, units);
        _caughtUnits.Entered += Register;
        _caughtUnits.Left += Unregister;
    }

    public void SetRadius(float radius)
    {
        // ReanimationAreaComponent multiplies its scales by the radius, so calls add up: 2 and
        // then 3 leave a scale of 6.
        _collider.Radius = radius;
        SetRadiusInner(radius);
    }

    public void LoseAllVisitors() => _catcher.LoseAllObjects();

    protected sealed override void OnEnabled()
    {
        // When an inactive object is activated, its component is enabled a second time.
        Forget();
        _caughtUnits.Start();
        OnEnabledInner();
    }

    protected sealed override void OnDisabled()
    {
        Forget();
        OnDisabledInner();
    }

    protected abstract void SetRadiusInner(float radius);

    protected virtual void OnEnabledInner()
    {
    }

    protected virtual void OnDisabledInner()
    {
    }

    private void Forget()
    {
        _caughtUnits.Dispose();
        // Clearing the list raises no VisitorUnregistered by itself.
        _visitors.Clear();
    }

    private void Register(UnitNetwork unit)
    {
        if (unit.UnitType != BattleUnitType.Player)
            return;
        _visitors.Add(unit);
        VisitorRegistered.Invoke(unit);
    }

    private void Unregister(UnitNetwork unit)
    {
        // False for a unit that Register turned away, so listeners hear only of departures that
        // had an arrival.
        if (_visitors.Remove(unit))
            VisitorUnregistered.Invoke(unit);
    }
}
