using System.Collections;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>All that can be shot at in a battle, by one kind of key. It owns nothing: it looks into what others keep.</summary>
public abstract class BaseAimTargetCollection<TKey> : IReadOnlyObjectCollection<TKey, IAimTarget>, IDisposable
{
    private readonly IReadOnlyObjectCollection<TKey, UnitNetwork> _unitCollection;

    protected BaseAimTargetCollection(IReadOnlyObjectCollection<TKey, UnitNetwork> unitCollection)
    {
        _unitCollection = unitCollection;
        _unitCollection.Added += OnAdded;
        _unitCollection.Removed += OnRemoved;
    }

    public event Action<IAimTarget>? Added;
    public event Action<IAimTarget>? Removed;

    public int Count => Keys.Count();

    public IEnumerable<TKey> Keys => _unitCollection.Keys;

    public IEnumerable<IAimTarget> Values => _unitCollection.Values.Distinct();

    public IAimTarget this[TKey key] => Get(key);

    public bool Contains(TKey key) => TryGet(key, out _);

    public bool TryGet(TKey key, [MaybeNullWhen(false)] out IAimTarget value)
    {
        if (_unitCollection.TryGet(key, out var unit))
        {
            value = unit;
            return true;
        }

        value = null;
        return false;
    }

    public IAimTarget Get(TKey key) =>
        TryGet(key, out var target) ? target : throw new ArgumentOutOfRangeException(nameof(key), key, "Collections doesn't contain element with such key");

    public IEnumerator<IAimTarget> GetEnumerator() => _unitCollection.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public void Dispose()
    {
        _unitCollection.Added -= OnAdded;
        _unitCollection.Removed -= OnRemoved;
        GC.SuppressFinalize(this);
    }

    private void OnAdded(IAimTarget target) => Added?.Invoke(target);

    private void OnRemoved(IAimTarget target) => Removed?.Invoke(target);
}
