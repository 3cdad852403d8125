/*
 * Joins the collections of units, shooting targets, totems and traps into one read-only collection
 * under a shared key type. Lookups and enumeration go to these sources on each call, so a change
 * there shows at once. The constructor also hooks the Added and Removed events of each source and
 * passes them on through its own, until Dispose unhooks them. The sources themselves are not
 * disposed.
 */
using System.Collections;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Everything that can be shot at in a battle, by one kind of key. It stores nothing itself: it searches the
/// collections of units and other targets.
/// </summary>
public abstract class BaseAimTargetCollection<TKey> : IReadOnlyObjectCollection<TKey, IAimTarget>, IDisposable
{
    private readonly IReadOnlyObjectCollection<TKey, UnitNetwork> _unitCollection;
    private readonly IReadOnlyObjectCollection<TKey, ShootingTargetNetwork> _shootingTargetCollections;
    private readonly IReadOnlyObjectCollection<TKey, ITotem> _totemCollection;
    private readonly IReadOnlyObjectCollection<TKey, ITrap> _trapCollection;
    private readonly Subscriptions _subscriptions = new();

    protected BaseAimTargetCollection(
        IReadOnlyObjectCollection<TKey, UnitNetwork> unitCollection, IReadOnlyObjectCollection<TKey, ShootingTargetNetwork> shootingTargetCollections,
        IReadOnlyObjectCollection<TKey, ITotem> totemCollection, IReadOnlyObjectCollection<TKey, ITrap> trapCollection)
    {
        // Each assignment also hands the collection to Watch, so that storing and subscribing
        // happen together.
        Watch(_unitCollection = unitCollection);
        Watch(_shootingTargetCollections = shootingTargetCollections);
        Watch(_totemCollection = totemCollection);
        Watch(_trapCollection = trapCollection);
    }

    public event Action<IAimTarget>? Added;
    public event Action<IAimTarget>? Removed;

    /// <summary>
    /// Counts keys, not targets, by walking the sources on each call: one unit with two colliders
    /// as keys counts as 2.
    /// </summary>
    public int Count => Keys.Count();

    public IEnumerable<TKey> Keys =>
        _unitCollection.Keys.Concat(_shootingTargetCollections.Keys).Concat(_totemCollection.Keys).Concat(_trapCollection.Keys).Distinct();

    /// <summary>Each target once, however many keys lead to it.</summary>
    public IEnumerable<IAimTarget> Values => this.Distinct();

    public IAimTarget this[TKey key] => Get(key);

    public bool Contains(TKey key) => TryGet(key, out _);

    public bool TryGet(TKey key, [MaybeNullWhen(false)] out IAimTarget value)
    {
        // The order decides when two sources hold the same key: units win over shooting targets,
        // then come totems, then traps.
        value = _unitCollection.TryGet(key, out var unit) ? unit
            : _shootingTargetCollections.TryGet(key, out var prop) ? prop
            : _totemCollection.TryGet(key, out var totem) ? totem
            : _trapCollection.TryGet(key, out var trap) ? trap
            : null;
        return value is not null;
    }

    /// <summary>
    /// Throws on an unknown key, where TryGet returns false.
    /// </summary>
    public IAimTarget Get(TKey key) =>
        TryGet(key, out var target) ? target : throw new ArgumentOutOfRangeException(nameof(key), key, "Collections doesn't contain element with such key");

    /// <summary>
    /// Removes no duplicates; Values does that.
    /// </summary>
    public IEnumerator<IAimTarget> GetEnumerator() =>
        _unitCollection.Concat<IAimTarget>(_shootingTargetCollections).Concat(_totemCollection).Concat(_trapCollection).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public void Dispose()
    {
        _subscriptions.Dispose();
        GC.SuppressFinalize(this);
    }

    private void Watch<T>(IReadOnlyObjectCollection<TKey, T> source) where T : IAimTarget
    {
        // The handler reads Added when it runs, so listeners that join after construction are
        // called too.
        _subscriptions.Add<Action<T>>(target => Added?.Invoke(target), on => source.Added += on, off => source.Added -= off);
        _subscriptions.Add<Action<T>>(target => Removed?.Invoke(target), on => source.Removed += on, off => source.Removed -= off);
    }
}
