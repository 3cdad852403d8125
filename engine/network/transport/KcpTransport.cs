using Engine.Network;

namespace Engine;

/// <summary>
/// The common part of servers and clients. In each tick, call <see cref="Poll"/>, then <see cref="Next"/> until it
/// returns false, and <see cref="Flush"/> after everything has been sent. Times are the world's real seconds.
/// </summary>
public abstract class KcpTransport(TransportSettings settings, IDatagramNet? net) : IDisposable
{
    /// <summary>The limit prevents a flood of datagrams from blocking the loop. The rest is read in the next tick.</summary>
    private const int MostDatagramsPerTick = 2_000;

    private readonly IDatagramNet _net = net ?? new UdpNet();
    private readonly KcpMemory _memory = new();
    private readonly byte[] _buffer = new byte[ushort.MaxValue];
    private IDatagrams? _datagrams;

    /// <summary>The open port; 0 while stopped.</summary>
    public int Port => _datagrams?.LocalPort ?? 0;

    private protected TransportSettings Settings => settings;

    private protected double Now { get; private set; }

    /// <summary>
    /// The seconds since the last tick, but at most one, because datagrams that waited during a long tick must not
    /// count as silence.
    /// </summary>
    private protected double Elapsed { get; private set; }

    /// <summary>Reads what has arrived.</summary>
    public void Poll(double now)
    {
        if (_datagrams is not { } datagrams)
            return;
        Elapsed = Math.Clamp(now - Now, 0, 1);
        Now = now;
        for (var i = 0; i < MostDatagramsPerTick && datagrams.Receive(_buffer, out var length, out var from); i++)
        {
            if (length is > 0 and <= KcpConnection.LargestDatagram)
                Read(_buffer.AsSpan(0, length), from);
        }

        CheckConnections();
    }

    /// <summary>
    /// Returns the next event; false if there are no more in this tick. Sending, disconnecting and stopping are allowed
    /// in between.
    /// </summary>
    public abstract bool Next(out TransportEvent happened);

    /// <summary>Sends everything that is due.</summary>
    public abstract void Flush(double now);

    /// <summary>Sends everything that is due, ends all connections without events, and closes the port.</summary>
    public abstract void Stop();

    public void Dispose() => Stop();

    private protected void Open(int port, double now)
    {
        _datagrams = _net.Open(port, settings.ThisMachineOnly);
        Now = now;
    }

    private protected void Close()
    {
        _datagrams?.Dispose();
        _datagrams = null;
    }

    private protected Task<NetAddress[]> Find(string host, int port) => _net.Find(host, port);

    private protected KcpConnection Connect(in NetAddress address, ulong session) => new(_datagrams!, address, session, settings, _memory);

    private protected void Send(ReadOnlySpan<byte> datagram, in NetAddress to) => _datagrams!.Send(datagram, to);

    private protected abstract void Read(ReadOnlySpan<byte> datagram, in NetAddress from);

    /// <summary>Called after everything has been read, to end connections that have been silent for too long.</summary>
    private protected abstract void CheckConnections();
}
