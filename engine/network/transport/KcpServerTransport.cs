using Engine.Network;

namespace Engine;

/// <summary>
/// Keeps the connections of a server's clients. Once a tick: <see cref="Poll"/>, then <see cref="Next"/> until it is
/// false; <see cref="Flush"/> when everything of the tick has been sent. Times are the world's real seconds.
/// </summary>
public sealed class KcpServerTransport(TransportSettings settings, IDatagramNet? net = null) : IDisposable
{
    /// <summary>Who floods the port must not hold the loop. The rest is read in the next tick.</summary>
    private const int MostDatagramsPerTick = 10_000;

    private readonly IDatagramNet _net = net ?? new UdpNet();
    private readonly byte[] _buffer = new byte[ushort.MaxValue];
    private readonly List<KcpConnection> _connections = [];
    private readonly Dictionary<NetAddress, KcpConnection> _byAddress = [];
    private KcpMemory _memory = new();
    private Cookies _cookies = new();
    private IDatagrams? _datagrams;
    private int _told;
    private double _now;
    private double _elapsed;

    /// <summary>The port that is open; 0 while stopped.</summary>
    public int Port => _datagrams?.LocalPort ?? 0;

    /// <exception cref="IOException">The port is taken.</exception>
    public void Start(int port)
    {
        if (_datagrams != null)
            throw new InvalidOperationException($"The server already listens on port {Port}. Stop it first.");
        _datagrams = _net.Open(port);
        _cookies = new Cookies();
        _memory = new KcpMemory();
    }

    /// <summary>Reads what has arrived.</summary>
    public void Poll(double now)
    {
        if (_datagrams == null)
            return;
        // However long a tick took, the post that waited meanwhile is no silence.
        _elapsed = Math.Clamp(now - _now, 0, 1);
        _now = now;
        for (var i = 0; i < MostDatagramsPerTick && _datagrams.Receive(_buffer, out var length, out var from); i++)
            Read(_buffer.AsSpan(0, length), from);
        foreach (var connection in _connections)
            connection.Judge(_elapsed);
        _told = 0;
    }

    /// <summary>Takes the next event; false when none is left in this tick. Sending and disconnecting in between is fine.</summary>
    public bool Next(out TransportEvent happened)
    {
        for (; _told < _connections.Count; _told++)
        {
            if (_connections[_told].Next(out happened))
                return true;
        }

        happened = default;
        return false;
    }

    /// <summary>Queues a message for the next <see cref="Flush"/>. To a connection that has ended nothing is sent.</summary>
    public void Send(KcpConnection connection, ReadOnlySpan<byte> message) => connection.Send(message);

    /// <summary>Ends a connection after what was sent to it has arrived. The event comes with the next <see cref="Poll"/>; messages do no more.</summary>
    public void Disconnect(KcpConnection connection, DisconnectReason reason = DisconnectReason.Left) => connection.Leave(reason);

    public void Flush(double now)
    {
        for (var i = _connections.Count - 1; i >= 0; i--)
        {
            var connection = _connections[i];
            connection.Flush(now, _elapsed);
            if (connection.IsOpen || !connection.IsOver)
                continue;
            _connections.RemoveAt(i);
            if (_byAddress.GetValueOrDefault(connection.Address) == connection)
                _byAddress.Remove(connection.Address);
        }
    }

    /// <summary>Sends what is due, ends all connections without an event, and closes the port.</summary>
    public void Stop()
    {
        foreach (var connection in _connections)
        {
            connection.Flush(_now, 0);
            connection.Break(DisconnectReason.Left);
        }

        _connections.Clear();
        _byAddress.Clear();
        _datagrams?.Dispose();
        _datagrams = null;
    }

    public void Dispose() => Stop();

    private void Read(ReadOnlySpan<byte> datagram, in NetAddress from)
    {
        if (datagram.Length is 0 or > KcpConnection.LargestDatagram)
            return;
        switch ((PacketKind)datagram[0])
        {
            case PacketKind.Hello when datagram.Length == Handshake.HelloSize:
                Answer(Handshake.Number(datagram, 0), Handshake.Number(datagram, 1), from);
                break;
            case PacketKind.Open when datagram.Length == Handshake.OpenSize:
                Open(Handshake.Number(datagram, 0), Handshake.Number(datagram, 1), Handshake.Number(datagram, 2), from);
                break;
            case >= PacketKind.Data:
                _byAddress.GetValueOrDefault(from)?.Read(datagram, _now);
                break;
        }
    }

    private void Answer(ulong protocol, ulong nonce, in NetAddress from)
    {
        if (Refuses(protocol, nonce, from))
            return;
        Span<byte> answer = stackalloc byte[Handshake.CookieSize];
        Handshake.Write(answer, PacketKind.Cookie, nonce, _cookies.Make(from, nonce, _now));
        _datagrams!.Send(answer, from);
    }

    private void Open(ulong protocol, ulong nonce, ulong cookie, in NetAddress from)
    {
        var known = _byAddress.GetValueOrDefault(from);
        if (known?.Session == cookie)
        {
            known.Greet();
            return;
        }

        if (Refuses(protocol, nonce, from) || !_cookies.Spend(cookie, from, nonce, _now))
            return;
        known?.Break(DisconnectReason.Replaced);
        var connection = new KcpConnection(_datagrams!, from, cookie, settings, _memory);
        _connections.Add(connection);
        _byAddress[from] = connection;
    }

    private bool Refuses(ulong protocol, ulong nonce, in NetAddress from)
    {
        DisconnectReason reason;
        if (protocol != settings.Protocol)
            reason = DisconnectReason.OtherVersion;
        else if (_connections.Count >= settings.MaxClients)
            reason = DisconnectReason.ServerFull;
        else
            return false;

        Span<byte> answer = stackalloc byte[Handshake.RefusedSize];
        Handshake.Write(answer, PacketKind.Refused, nonce, (ulong)reason);
        _datagrams!.Send(answer, from);
        return true;
    }
}
