namespace Vortane.Infrastructure;

/// <inheritdoc cref="IPoolRepository{TKey, T}"/>
public interface IWriteOnlyPoolRepository<in TKey, T>
{
    /// <summary>Replaces an earlier pool of the key.</summary>
    void Add(TKey key, IPool<T> pool);
}
