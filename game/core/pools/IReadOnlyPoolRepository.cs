/*
 * Looks pools up by key; PoolRepository throws for an unknown key, so ask Contains first.
 */
namespace Vortane.Infrastructure;

/// <inheritdoc cref="IPoolRepository{TKey, T}"/>
public interface IReadOnlyPoolRepository<in TKey, T>
{
    IPool<T> this[TKey key] { get; }

    IPool<T> Get(TKey key);

    bool Contains(TKey key);
}
