namespace Engine;

public enum TransportEventKind : byte
{
    Connected,
    Message,
    Disconnected,
}

/// <summary>Something that happened to a connection. The message's bytes stay valid until the next event is taken.</summary>
public readonly ref struct TransportEvent
{
    internal TransportEvent(KcpConnection? connection, TransportEventKind kind, DisconnectReason reason = default)
    {
        Connection = connection;
        Kind = kind;
        Reason = reason;
    }

    internal TransportEvent(KcpConnection connection, ReadOnlySpan<byte> message)
    {
        Connection = connection;
        Kind = TransportEventKind.Message;
        Message = message;
    }

    public TransportEventKind Kind { get; }

    /// <summary>None where a client could not connect.</summary>
    public KcpConnection? Connection { get; }

    public ReadOnlySpan<byte> Message { get; }

    public DisconnectReason Reason { get; }
}
