namespace Vortane.Infrastructure;

/// <summary>Pools by key, such as the template that they copy.</summary>
public interface IPoolRepository<TKey, T> : IReadOnlyPoolRepository<TKey, T>, IWriteOnlyPoolRepository<TKey, T>, IDisposable;
