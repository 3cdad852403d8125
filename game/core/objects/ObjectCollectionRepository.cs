/*
 * Files collections of one kind of object under the type of their key, so a caller picks one by
 * the type argument alone.
 */
namespace Vortane.Infrastructure;

/// <inheritdoc/>
public class ObjectCollectionRepository<TValue> : IReadOnlyObjectCollectionRepository<TValue>
{
    private readonly Dictionary<Type, object> _collections = [];

    /// <summary>Takes the place of an earlier collection with the same type of key.</summary>
    public void Add<TKey>(IObjectCollection<TKey, TValue> collection) => _collections[typeof(TKey)] = collection;

    public void Remove<TKey>() => _collections.Remove(typeof(TKey));

    public bool Contains<TKey>() => _collections.ContainsKey(typeof(TKey));

    /// <summary>
    /// The cast holds because Add stores a collection under its own key type. A type that was not
    /// added throws KeyNotFoundException.
    /// </summary>
    public IObjectCollection<TKey, TValue> Get<TKey>() => (IObjectCollection<TKey, TValue>)_collections[typeof(TKey)];

    IReadOnlyObjectCollection<TKey, TValue> IReadOnlyObjectCollectionRepository<TValue>.Get<TKey>() => Get<TKey>();
}
