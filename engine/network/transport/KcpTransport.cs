using Engine.Network;

namespace Engine;

/// <summary>
/// What a server and a client do alike. Once a tick: <see cref="Poll"/>, then <see cref="Next"/> until it is false;
/// <see cref="Flush"/> when everything of the tick has been sent. Times are the world's real seconds.
/// </summary>
public abstract class KcpTransport(TransportSettings settings, IDatagramNet? net) : IDisposable
{
    /// <summary>A flood of datagrams must not hold the loop. The rest is read in the next tick.</summary>
    private const int MostDatagramsPerTick = 2_000;

    private readonly IDatagramNet _net = net ?? new UdpNet();
    private readonly KcpMemory _memory = new();
    private readonly byte[] _buffer = new byte[ushort.MaxValue];
    private IDatagrams? _datagrams;

    /// <summary>The port that is open; 0 while stopped.</summary>
    public int Port => _datagrams?.LocalPort ?? 0;

    private protected TransportSettings Settings => settings;

    private protected double Now { get; private set; }

    /// <summary>
    /// Seconds since the last tick, but at most one: datagrams that waited through a long tick
    /// must not count as silence.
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

        Judge();
    }

    /// <summary>Takes the next event; false when none is left in this tick. Sending, disconnecting and stopping in between is fine.</summary>
    public abstract bool Next(out TransportEvent happened);

    /// <summary>Sends what is due.</summary>
    public abstract void Flush(double now);

    /// <summary>Sends what is due, ends everything without an event, and closes the port.</summary>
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

    /// <summary>Draws the conclusions once everything is read.</summary>
    private protected abstract void Judge();
}
