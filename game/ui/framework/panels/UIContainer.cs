/*
 * Records membership in a hash set and mirrors it in the scene by changing parents. UIPanel wraps
 * it and does the null checks for Add and Remove.
 */
namespace Vortane.Core.UI;

/// <summary>A set of items, all below one rectangle. A removed item keeps its position in the world and has no parent.</summary>
public readonly struct UIContainer<T> where T : IUIObject
{
    private readonly UiRect _transform;
    /// <summary>
    /// Copies of the struct share this set. A default instance has none, so create it through the
    /// constructor.
    /// </summary>
    private readonly HashSet<T> _items;

    public UIContainer(UiRect transform)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(transform, nameof(transform));
        _transform = transform;
        _items = new HashSet<T>(ItemIdentity.Instance);
    }

    public void Add(T item)
    {
        // The set is changed before the parent, so a duplicate throws while the scene is still
        // untouched.
        if (!_items.Add(item))
            throw new InvalidOperationException("UIPanel already contains this item.");
        item.Transform.SceneObject.SetParent(_transform.SceneObject, keepWorld: true);
    }

    public void Remove(T item)
    {
        if (!_items.Remove(item))
            throw new InvalidOperationException("UIPanel does not contains this item.");
        item.Transform.SceneObject.SetParent(null, keepWorld: true);
    }

    public bool Contains(T item)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(item, nameof(item));
        return _items.Contains(item);
    }

    private sealed class ItemIdentity : IEqualityComparer<T>
    {
        /// <summary>
        /// Compares by reference, so two items that call themselves equal can both be members, and
        /// an item whose contents change is still found.
        /// </summary>
        public static readonly ItemIdentity Instance = new();

        public bool Equals(T? one, T? other) => ReferenceEquals(one, other);

        public int GetHashCode(T item) => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(item);
    }
}
