namespace Vortane.Infrastructure;

/// <summary>The collections of one kind of object, one for each type of key.</summary>
public interface IReadOnlyObjectCollectionRepository<TValue>
{
    bool Contains<TKey>();

    IReadOnlyObjectCollection<TKey, TValue> Get<TKey>();
}
