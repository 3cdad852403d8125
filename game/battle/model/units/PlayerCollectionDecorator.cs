/*
 * Keeps a filtered copy of a unit collection, holding only units whose type is Player. The
 * constructor starts watching the source, and the callbacks update the dictionary before they
 * raise Added or Removed, so a handler already finds the new content. Lookups, count and
 * enumeration read the dictionary and not the source.
 */
using System.Collections;

namespace Vortane.Core.Network.Shared;

/// <summary>Those of the battle's units that play for the players, by network identifier.</summary>
public sealed class PlayerCollectionDecorator : IReadOnlyObjectCollection<uint, UnitNetwork>, IDisposable
{
    private readonly Dictionary<uint, UnitNetwork> _players = [];
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _units;
    private readonly IDisposable _watch;

    public PlayerCollectionDecorator(IReadOnlyObjectCollection<uint, UnitNetwork> units)
    {
        _units = units;
        _watch = units.Watch(OnAdded, OnRemoved);
    }

    public event Action<UnitNetwork>? Added;
    public event Action<UnitNetwork>? Removed;

    public int Count => _players.Count;

    public IEnumerable<uint> Keys => _players.Keys;

    public IEnumerable<UnitNetwork> Values => _players.Values;

    public UnitNetwork this[uint key] => _players[key];

    public bool Contains(uint key) => _players.ContainsKey(key);

    public bool TryGet(uint key, [MaybeNullWhen(false)] out UnitNetwork value) => _players.TryGetValue(key, out value);

    public UnitNetwork Get(uint key) => _players[key];

    public IEnumerator<UnitNetwork> GetEnumerator() => _players.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Reports every remaining player as removed.</summary>
    public void Dispose()
    {
        // Ended before the loop, which then reports the removals itself; bots in the source are
        // dropped by the type check in OnRemoved.
        _watch.Dispose();
        foreach (var unit in _units)
            OnRemoved(unit);
    }

    private void OnAdded(UnitNetwork unit)
    {
        if (unit.UnitType != BattleUnitType.Player)
            return;
        // A unit reported again under the same identifier replaces its entry, but Added is still
        // raised.
        _players[unit.NetId] = unit;
        Added?.Invoke(unit);
    }

    private void OnRemoved(UnitNetwork unit)
    {
        // The type has to be the same as when the unit was added, else its entry would stay.
        if (unit.UnitType != BattleUnitType.Player)
            return;
        _players.Remove(unit.NetId);
        Removed?.Invoke(unit);
    }
}
