/*
 * Keeps the set of units that a link may go to, by passing what its CaughtUnits reports through a
 * few tests. OnCaught admits a unit once and announces it with Added; OnLost announces Removed
 * only for a unit that had been admitted. Enumeration reads the live set, not a snapshot.
 */
using System.Collections;

namespace Vortane.Core.Battle.Server.Impact;

/// <summary>The units that a link spawner may link: those that are near, pass its filter, and are not in its tree yet.</summary>
public sealed class LinkTargetCollection : IEnumerable<UnitNetwork>, IDisposable
{
    private readonly HashSet<UnitNetwork> _targets = [];
    private readonly CaughtUnits _caught;
    private readonly ILogger _logger;
    private readonly UnitNetwork _host;
    private readonly UnitFilterParams? _filter;
    private readonly Func<IEnumerable<UnitNetwork>> _linkedTargets;

    public LinkTargetCollection(
        ILogger logger, UnitNetwork host, Func<IEnumerable<UnitNetwork>> linkedTargets, ObjectCatcher objectCatcher, UnitFilterParams? filter,
        IReadOnlyObjectCollection<Collider, UnitNetwork> units)
    {
        _logger = logger;
        _host = host;
        _linkedTargets = linkedTargets;
        _filter = filter;
        _caught = new(objectCatcher, units);
        _caught.Entered += OnCaught;
        _caught.Left += OnLost;
        // Started only after both handlers are attached, so that a unit reported during the start
        // is not missed. Nobody can listen to Added yet, so the creator has to enumerate the
        // collection to find such units.
        _caught.Start();
    }

    public event Action<UnitNetwork>? Added;
    public event Action<UnitNetwork>? Removed;

    public IEnumerator<UnitNetwork> GetEnumerator() => _targets.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Raises no events.</summary>
    public void Dispose()
    {
        _caught.Dispose();
        _targets.Clear();
    }

    private void OnCaught(UnitNetwork unit)
    {
        _logger.LogInfo($"Caught target {unit.SceneObject.Name}");
        // The linked units are asked for anew at each catch, so the test sees the tree as it is
        // now. A null filter lets the unit pass, because null == false is false. Add stands last,
        // so a refused unit never enters the set.
        if (!_host.Exists() || unit == _host || _linkedTargets().Contains(unit) || _filter?.IsMatching(unit) == false || !_targets.Add(unit))
            return;
        Added?.Invoke(unit);
        _logger.LogInfo($"Added to collection {unit.SceneObject.Name}");
    }

    private void OnLost(UnitNetwork unit)
    {
        _logger.LogInfo($"Lost target {unit.SceneObject.Name}");
        if (!_targets.Remove(unit))
            return;
        Removed?.Invoke(unit);
        _logger.LogInfo($"Removed from collection {unit.SceneObject.Name}");
    }
}
