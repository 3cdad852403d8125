namespace Vortane.Core.Battle.Shared.Catching;

/// <summary>
/// The units inside a catcher, each once, however many of its colliders are caught. A unit that leaves the battle in
/// there leaves the catcher too, although its colliders no longer lead to a unit.
/// </summary>
public sealed class CaughtUnits : IDisposable
{
    private readonly Dictionary<Collider, UnitNetwork> _unitsByCollider = [];
    private readonly List<UnitNetwork> _units = [];
    private readonly Subscriptions _subscriptions = new();
    private readonly ObjectCatcher _catcher;
    private readonly IReadOnlyObjectCollection<Collider, UnitNetwork> _battleUnits;

    /// <summary>Reports nothing until <see cref="Start"/>.</summary>
    public CaughtUnits(ObjectCatcher catcher, IReadOnlyObjectCollection<Collider, UnitNetwork> battleUnits) =>
        (_catcher, _battleUnits) = (catcher, battleUnits);

    public event Action<UnitNetwork>? Entered;

    /// <summary>Raised when a unit has left; it may have been destroyed.</summary>
    public event Action<UnitNetwork>? Left;

    /// <summary>Also reports the units that are inside already.</summary>
    public void Start()
    {
        _subscriptions.Add(_catcher.Caught, OnCaught);
        _subscriptions.Add(_catcher.Lost, OnLost);
        // On a client, a unit may stand inside before it is added to the battle.
        _subscriptions.Add<Action<UnitNetwork>>(_ => CatchPresent(), on => _battleUnits.Added += on, off => _battleUnits.Added -= off);
        _subscriptions.Add(OnUnitRemoved, on => _battleUnits.Removed += on, off => _battleUnits.Removed -= off);
        CatchPresent();
    }

    /// <summary>Forgets all units without events. It may be started again afterwards.</summary>
    public void Dispose()
    {
        _subscriptions.Dispose();
        _unitsByCollider.Clear();
        _units.Clear();
    }

    private void CatchPresent()
    {
        foreach (var collider in _catcher.Objects.ToArray())
            OnCaught(collider);
    }

    private void OnCaught(Collider collider)
    {
        if (!_battleUnits.TryGet(collider, out var unit) || !_unitsByCollider.TryAdd(collider, unit) || _units.Contains(unit))
            return;
        _units.Add(unit);
        Entered?.Invoke(unit);
    }

    private void OnLost(Collider collider)
    {
        if (_unitsByCollider.Remove(collider, out var unit) && !_unitsByCollider.ContainsValue(unit))
            Leave(unit);
    }

    private void OnUnitRemoved(UnitNetwork unit)
    {
        foreach (var (collider, owner) in _unitsByCollider.ToArray())
        {
            if (owner == unit)
                _unitsByCollider.Remove(collider);
        }

        Leave(unit);
    }

    private void Leave(UnitNetwork unit)
    {
        if (_units.Remove(unit))
            Left?.Invoke(unit);
    }
}
