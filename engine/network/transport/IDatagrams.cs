namespace Engine;

/// <summary>One open port. Nothing here waits, and nothing fails because of what another machine does.</summary>
public interface IDatagrams : IDisposable
{
    int LocalPort { get; }

    /// <summary>Takes the next datagram that has arrived; false when none is left. What is longer than the buffer may be cut off.</summary>
    bool Receive(Span<byte> buffer, out int length, out NetAddress from);

    /// <summary>Hands over one datagram. It may arrive, arrive twice, late or never.</summary>
    void Send(ReadOnlySpan<byte> datagram, in NetAddress to);
}
