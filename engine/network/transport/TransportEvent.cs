namespace Engine;

public enum TransportEventKind : byte
{
    Connected,
    Message,
    Disconnected,
}

/// <summary>An event of a connection. The bytes of a message are valid until the next event is requested.</summary>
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

    /// <summary>Null if a client couldn't connect.</summary>
    public KcpConnection? Connection { get; }

    public ReadOnlySpan<byte> Message { get; }

    public DisconnectReason Reason { get; }
}
