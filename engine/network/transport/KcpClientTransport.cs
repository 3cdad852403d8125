/*
 * Opens and keeps one connection to a server, driven by a caller that passes in the time. Connect
 * starts a host lookup; Flush then repeats a hello to the addresses found until a cookie comes
 * back, and after that an open with this cookie until the server answers. Read handles the
 * replies, CheckConnections the time limits, and Next reports the outcome. _isAttempting marks the
 * phase before the answer, in which _connection may already exist but carries no messages.
 */
using System.Security.Cryptography;
using Engine.Network;

namespace Engine;

/// <summary>A client's connection to its server.</summary>
public sealed class KcpClientTransport(TransportSettings settings, IDatagramNet? net = null) : KcpTransport(settings, net)
{
    private const double RepeatInterval = 0.25;
    private const double LongestAttempt = 10;

    /// <summary>
    /// If this number of opens with one cookie gets no reply, the cookie has expired, or the server has restarted and
    /// doesn't know it.
    /// </summary>
    private const int OpensPerCookie = 8;

    private Task<NetAddress[]>? _lookup;
    private NetAddress[] _addresses = [];
    private bool _isAttempting;
    private ulong _nonce;
    private KcpConnection? _connection;
    /// <summary>
    /// Kept until Next hands it out, because a failure leaves no connection that could report it.
    /// </summary>
    private DisconnectReason? _failure;
    private double _attempt;
    private double _untilRepeat;
    private int _opens;

    public bool IsConnected => _connection is { IsAnswered: true, IsOpen: true };

    /// <summary>The smoothed round-trip time to the server, in seconds; 0 until it is known.</summary>
    public float RoundTrip => _connection?.RoundTrip ?? 0;

    /// <summary>Begins to connect. An event reports the result, after ten seconds at most.</summary>
    public void Connect(string host, int port, double now)
    {
        Stop();
        Open(0, now);
        _lookup = Find(host, port);
        _attempt = _untilRepeat = 0;
        _isAttempting = true;
        DrawNonce();
    }

    public override bool Next(out TransportEvent happened)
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

    public override void Flush(double now)
    {
        if (_connection is { IsAnswered: true })
            _connection.Flush(now, Elapsed);
        else if (_isAttempting && (_untilRepeat -= Elapsed) <= 0)
            Knock();
    }

    public override void Stop()
    {
        if (IsConnected)
        {
            // Messages that are still queued get a last chance to go out before the connection is
            // broken and the port closed.
            _connection!.Flush(Now, 0);
            _connection.Break(DisconnectReason.Left);
        }

        _connection = null;
        _lookup = null;
        _addresses = [];
        _isAttempting = false;
        _failure = null;
        Close();
    }

    private protected override void Read(ReadOnlySpan<byte> datagram, in NetAddress from)
    {
        switch ((PacketKind)datagram[0])
        {
            // The size is the kind, the nonce and the cookie: 1 + 8 + 8 = 17. Once one address has
            // sent a cookie, those of the others are ignored.
            case PacketKind.Cookie when datagram.Length == Handshake.CookieSize && _connection == null && IsAnswer(datagram, from):
                _connection = Connect(from, Handshake.Number(datagram, 1));
                _untilRepeat = _opens = 0;
                break;
            case PacketKind.Refused when datagram.Length == Handshake.RefusedSize && IsAnswer(datagram, from):
                Fail((DisconnectReason)datagram[^1]);
                break;
            case >= PacketKind.Data when from == _connection?.Address:
                _connection.Read(datagram, Now);
                // The attempt ends with the first answer; this can end it but never restart it.
                _isAttempting &= !_connection.IsAnswered;
                break;
        }
    }

    private protected override void CheckConnections()
    {
        if (!_isAttempting)
        {
            _connection?.CheckTimeouts(Elapsed);
            return;
        }

        _attempt += Elapsed;
        if (_lookup is { IsCompleted: true })
        {
            // Result would throw for a failed lookup, so that counts as no address.
            _addresses = _lookup.IsCompletedSuccessfully ? _lookup.Result : [];
            _lookup = null;
            // A Flush during the lookup may have knocked on no addresses and restarted the
            // interval; zero lets the next one send at once.
            _untilRepeat = 0;
            if (_addresses.Length == 0)
                Fail(DisconnectReason.UnknownHost);
        }

        if (_attempt > LongestAttempt)
            Fail(DisconnectReason.NoAnswer);
    }

    /// <summary>
    /// The nonce ties a reply to the latest hello, so a late reply to an earlier nonce is ignored.
    /// </summary>
    private bool IsAnswer(ReadOnlySpan<byte> datagram, in NetAddress from) =>
        _isAttempting && Handshake.Number(datagram, 0) == _nonce && _addresses.Contains(from);

    private void Fail(DisconnectReason reason)
    {
        _isAttempting = false;
        _connection = null;
        // The first reason wins: after an unknown host, the time limit can't overwrite it in the
        // same pass.
        _failure ??= reason;
    }

    private void Knock()
    {
        _untilRepeat = RepeatInterval;
        // The counter is compared before it is raised: knocks 1 to 8 send an open, and the ninth
        // finds 8, drops the cookie and goes on to a hello with a new nonce. At 0.25 seconds each,
        // that takes about two seconds.
        if (_connection != null && _opens++ == OpensPerCookie)
        {
            _connection = null;
            DrawNonce();
        }

        Span<byte> datagram = stackalloc byte[Handshake.HelloSize];
        if (_connection != null)
        {
            datagram = datagram[..Handshake.OpenSize];
            Handshake.Write(datagram, PacketKind.Open, Settings.Protocol, _nonce, _connection.Session, Settings.Key);
            Send(datagram, _connection.Address);
            return;
        }

        // Some addresses of a host name may be unreachable from here. The first one that replies is used.
        Handshake.Write(datagram, PacketKind.Hello, Settings.Protocol, _nonce);
        foreach (var address in _addresses)
            Send(datagram, address);
    }

    private void DrawNonce() => _nonce = BitConverter.ToUInt64(RandomNumberGenerator.GetBytes(sizeof(ulong)));
}
