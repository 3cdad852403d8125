/*
 * Holds one sender per type argument; the cast in Get succeeds because Add stores each sender
 * under the type it was made for.
 */
namespace Vortane.Core.Battle.Server;

/// <inheritdoc/>
public sealed class ObjectCommandSenderRepository : IReadOnlyObjectCommandSenderRepository
{
    private readonly Dictionary<Type, object> _senders = [];

    public void Add<T>(ObjectCommandSender<T> sender) => _senders[typeof(T)] = sender;

    public void Remove<T>() => _senders.Remove(typeof(T));

    public bool Contains<T>() => _senders.ContainsKey(typeof(T));

    public ObjectCommandSender<T> Get<T>() => (ObjectCommandSender<T>)_senders[typeof(T)];
}
