/*
 * Keys receivers by the exact type argument: adding a second one for a type replaces the first,
 * and Get throws KeyNotFoundException where Contains is false.
 */
namespace Vortane.Core.Battle.Server;

/// <inheritdoc/>
public sealed class ObjectCommandReceiverRepository : IReadOnlyObjectCommandReceiverRepository
{
    private readonly Dictionary<Type, object> _receivers = [];

    public void Add<T>(IObjectCommandReceiver<T> receiver) => _receivers[typeof(T)] = receiver;

    public void Remove<T>() => _receivers.Remove(typeof(T));

    public bool Contains<T>() => _receivers.ContainsKey(typeof(T));

    public IObjectCommandReceiver<T> Get<T>() => (IObjectCommandReceiver<T>)_receivers[typeof(T)];
}
