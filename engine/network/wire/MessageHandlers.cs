namespace Engine.Network;

/// <summary>The handlers for messages on one side. On the server, they also get the sender.</summary>
internal sealed class MessageHandlers
{
    private readonly Dictionary<ushort, Handler> _handlers = [];

    public void Set<T>(Action<Peer?, T> handler, bool beforeAccept) where T : INetMessage =>
        _handlers[NetNames.Message<T>()] = new Handler<T>(handler) { BeforeAccept = beforeAccept };

    public void Remove<T>() where T : INetMessage => _handlers.Remove(NetNames.Message<T>());

    public void Clear() => _handlers.Clear();

    /// <summary>Whether a message is also handled if the sender or receiver hasn't been accepted yet.</summary>
    public bool IsOpenToAll(ushort identifier) => _handlers.GetValueOrDefault(identifier) is { BeforeAccept: true };

    /// <summary>
    /// Reads a message and calls its handler. A message without a handler is ignored; one with an unknown identifier is
    /// an error.
    /// </summary>
    public void Handle(ushort identifier, NetReader reader, Peer? sender)
    {
        if (_handlers.TryGetValue(identifier, out var handler))
            handler.Handle(reader, sender);
        else if (!NetTypes.All.IsMessage(identifier))
            throw new BadDataException($"There is no message {identifier}.");
    }

    private abstract class Handler
    {
        public bool BeforeAccept { get; init; }

        public abstract void Handle(NetReader reader, Peer? sender);
    }

    private sealed class Handler<T>(Action<Peer?, T> handler) : Handler
    {
        public override void Handle(NetReader reader, Peer? sender)
        {
            var message = reader.Read<T>();
            reader.Finish();
            handler(sender, message);
        }
    }
}
