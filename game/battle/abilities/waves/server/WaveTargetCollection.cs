/*
 * Sorts the units reported by a catcher into one list for each filter, and raises Added or Removed
 * for each list that a unit joins or leaves. Catching starts in the constructor, so an owner has
 * to read the lists as well as subscribe. Dispose ends the catching before it empties the lists.
 */
namespace Vortane.Core.Battle.Server.Impact;

/// <summary>
/// The units near a host. For each filter, it lists those that passed it when they came near; the host is never
/// included.
/// </summary>
public sealed class WaveTargetCollection : IDisposable
{
    /// <summary>
    /// Compared by reference, so two filters with equal settings still have a list each.
    /// </summary>
    private readonly Dictionary<UnitFilterParams, List<UnitNetwork>> _targets = new(ReferenceEqualityComparer.Instance);
    private readonly CaughtUnits _caught;
    private readonly ILogger _logger;
    private readonly UnitNetwork _host;
    private readonly UnitFilterParams _filterToDamage;

    public WaveTargetCollection(
        ILogger logger, UnitNetwork host, ObjectCatcher objectCatcher, UnitFilterParams filterToDamage, UnitFilterParams? filterToDistribute,
        IReadOnlyObjectCollection<Collider, UnitNetwork> units)
    {
        (_logger, _host, _filterToDamage) = (logger, host, filterToDamage);
        _targets[filterToDamage] = [];
        if (filterToDistribute is not null)
            _targets[filterToDistribute] = [];
        _caught = new(objectCatcher, units);
        // The lists and both handlers have to be ready before Start, so that no unit reported at
        // once is missed.
        _caught.Entered += Add;
        _caught.Left += Remove;
        _caught.Start();
    }

    public event Action<UnitFilterParams, UnitNetwork>? Added;
    public event Action<UnitFilterParams, UnitNetwork>? Removed;

    public IEnumerable<UnitFilterParams> Keys => _targets.Keys;

    /// <summary>Empty for an unknown filter.</summary>
    public IReadOnlyList<UnitNetwork> this[UnitFilterParams filter] => _targets.TryGetValue(filter, out var units) ? units : [];

    public void Dispose()
    {
        _caught.Dispose();
        // Distinct, because a unit may be in both lists and one Remove goes through them all;
        // copied, because Remove changes the lists being read.
        foreach (var unit in _targets.Values.SelectMany(units => units).Distinct().ToArray())
            Remove(unit);
        _targets.Clear();
    }

    private void Add(UnitNetwork unit)
    {
        _logger.LogInfo($"Caught target {unit.SceneObject.Name}");
        if (!_host.Exists() || unit == _host)
            return;
        foreach (var (filter, units) in _targets)
        {
            // Tested only on entry: a unit that starts to match while it is near is not listed
            // until it enters again.
            if (!filter.IsMatching(unit))
                continue;
            units.Add(unit);
            Added?.Invoke(filter, unit);
            _logger.LogInfo($"Added to collection {unit.SceneObject.Name} for {(filter == _filterToDamage ? "damage" : "distribution")}");
        }
    }

    private void Remove(UnitNetwork unit)
    {
        _logger.LogInfo($"Lost target {unit.SceneObject.Name}");
        // A destroyed unit is not tested against the filter but taken out of each list that holds
        // it. Removed is raised only where the unit was listed.
        foreach (var (filter, units) in _targets)
        {
            // A unit that stopped matching the filter while it was near stays listed.
            if (unit.Exists() && !filter.IsMatching(unit) || !units.Remove(unit))
                continue;
            Removed?.Invoke(filter, unit);
            _logger.LogInfo($"Removed from collection {unit.SceneObject.Name} from {(filter == _filterToDamage ? "damage" : "distribution")}");
        }
    }
}
