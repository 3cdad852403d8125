namespace Engine;

/// <summary>An open port. Its methods never wait, and nothing that another machine does causes an exception.</summary>
public interface IDatagrams : IDisposable
{
    int LocalPort { get; }

    /// <summary>
    /// Reads the next datagram that has arrived; false if there is none. If it is longer than the buffer, it may be cut
    /// off.
    /// </summary>
    bool Receive(Span<byte> buffer, out int length, out NetAddress from);

    /// <summary>Sends a datagram. It may arrive once, twice, late or never.</summary>
    void Send(ReadOnlySpan<byte> datagram, in NetAddress to);
}
