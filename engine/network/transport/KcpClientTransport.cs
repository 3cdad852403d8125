using System.Security.Cryptography;
using Engine.Network;

namespace Engine;

/// <summary>
/// A client's way to its server. Once a tick: <see cref="Poll"/>, then <see cref="Next"/> until it is false;
/// <see cref="Flush"/> when everything of the tick has been sent. Times are the world's real seconds.
/// </summary>
public sealed class KcpClientTransport(TransportSettings settings, IDatagramNet? net = null) : IDisposable
{
    private const double RepeatInterval = 0.25;
    private const double LongestAttempt = 10;

    /// <summary>An open that is never answered has a cookie that ran out, or that a restarted server does not know.</summary>
    private const int OpensPerCookie = 8;

    private readonly IDatagramNet _net = net ?? new UdpNet();
    private readonly KcpMemory _memory = new();
    private readonly byte[] _buffer = new byte[ushort.MaxValue];
    private IDatagrams? _datagrams;
    private Task<NetAddress[]>? _lookup;
    private NetAddress[] _addresses = [];
    private bool _isAttempting;
    private ulong _nonce;
    private KcpConnection? _connection;
    private DisconnectReason? _failure;
    private double _now;
    private double _elapsed;
    private double _attempt;
    private double _untilRepeat;
    private int _opens;

    public bool IsConnected => _connection is { IsAnswered: true, IsOpen: true };

    /// <summary>Seconds to the server and back, smoothed; 0 until known.</summary>
    public float RoundTrip => _connection?.RoundTrip ?? 0;

    /// <summary>Begins to connect. An event tells how it ended, ten seconds later at the most.</summary>
    public void Connect(string host, int port, double now)
    {
        Stop();
        _datagrams = _net.Open(0);
        _lookup = _net.Find(host, port);
        _now = now;
        _attempt = _untilRepeat = 0;
        _isAttempting = true;
        DrawNonce();
    }

    /// <summary>Reads what has arrived.</summary>
    public void Poll(double now)
    {
        if (_datagrams == null)
            return;
        // However long a tick took, the post that waited meanwhile is no silence.
        _elapsed = Math.Clamp(now - _now, 0, 1);
        _now = now;
        while (_datagrams.Receive(_buffer, out var length, out var from))
            Read(_buffer.AsSpan(0, length), from);

        if (_connection is { IsAnswered: true })
        {
            _isAttempting = false;
            _connection.Judge(_elapsed);
        }

        if (_isAttempting)
            JudgeAttempt();
    }

    /// <summary>Takes the next event; false when none is left in this tick. Sending in between is fine.</summary>
    public bool Next(out TransportEvent happened)
    {
        if (_failure is { } reason)
        {
            _failure = null;
            happened = new TransportEvent(null, TransportEventKind.Disconnected, reason);
            return true;
        }

        happened = default;
        return _connection is { IsAnswered: true } && _connection.Next(out happened);
    }

    /// <summary>Queues a message for the next <see cref="Flush"/>. Without a connection nothing is sent.</summary>
    public void Send(ReadOnlySpan<byte> message)
    {
        if (IsConnected)
            _connection!.Send(message);
    }

    public void Flush(double now)
    {
        if (_connection is { IsAnswered: true })
            _connection.Flush(now, _elapsed);
        else if (_isAttempting && (_untilRepeat -= _elapsed) <= 0)
            Knock();
    }

    /// <summary>Sends what is due, ends the connection or the attempt without an event, and closes the port.</summary>
    public void Stop()
    {
        if (IsConnected)
        {
            _connection!.Flush(_now, 0);
            _connection.Break(DisconnectReason.Left);
        }

        _connection = null;
        _lookup = null;
        _addresses = [];
        _isAttempting = false;
        _failure = null;
        _datagrams?.Dispose();
        _datagrams = null;
    }

    public void Dispose() => Stop();

    private void Read(ReadOnlySpan<byte> datagram, in NetAddress from)
    {
        if (datagram.IsEmpty)
            return;
        switch ((PacketKind)datagram[0])
        {
            case PacketKind.Cookie when datagram.Length == Handshake.CookieSize && _connection == null && IsAnswer(datagram, from):
                _connection = new KcpConnection(_datagrams!, from, Handshake.Number(datagram, 1), settings, _memory);
                _opens = 0;
                _untilRepeat = 0;
                break;
            case PacketKind.Refused when datagram.Length == Handshake.RefusedSize && IsAnswer(datagram, from):
                Fail((DisconnectReason)datagram[^1]);
                break;
            case >= PacketKind.Data when from == _connection?.Address:
                _connection.Read(datagram, _now);
                break;
        }
    }

    private bool IsAnswer(ReadOnlySpan<byte> datagram, in NetAddress from) =>
        _isAttempting && Handshake.Number(datagram, 0) == _nonce && _addresses.Contains(from);

    private void JudgeAttempt()
    {
        _attempt += _elapsed;
        if (_lookup is { IsCompleted: true })
        {
            _addresses = _lookup.IsCompletedSuccessfully ? _lookup.Result : [];
            _lookup = null;
            _untilRepeat = 0;
            if (_addresses.Length == 0)
                Fail(DisconnectReason.UnknownHost);
        }

        if (_attempt > LongestAttempt)
            Fail(DisconnectReason.NoAnswer);
    }

    private void Fail(DisconnectReason reason)
    {
        _isAttempting = false;
        _connection = null;
        _failure ??= reason;
    }

    private void Knock()
    {
        _untilRepeat = RepeatInterval;
        if (_connection != null && _opens++ == OpensPerCookie)
        {
            _connection = null;
            DrawNonce();
        }

        Span<byte> datagram = stackalloc byte[Handshake.HelloSize];
        if (_connection != null)
        {
            datagram = datagram[..Handshake.OpenSize];
            Handshake.Write(datagram, PacketKind.Open, settings.Protocol, _nonce, _connection.Session);
            _datagrams!.Send(datagram, _connection.Address);
            return;
        }

        // A name can stand for addresses that lead nowhere from here. The first that answers is taken.
        Handshake.Write(datagram, PacketKind.Hello, settings.Protocol, _nonce);
        foreach (var address in _addresses)
            _datagrams!.Send(datagram, address);
    }

    private void DrawNonce() => _nonce = BitConverter.ToUInt64(RandomNumberGenerator.GetBytes(sizeof(ulong)));
}
