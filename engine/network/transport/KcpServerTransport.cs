using Engine.Network;

namespace Engine;

/// <summary>The connections of a server to its clients.</summary>
public sealed class KcpServerTransport(TransportSettings settings, IDatagramNet? net = null) : KcpTransport(settings, net)
{
    private readonly List<KcpConnection> _connections = [];
    private Cookies _cookies = new();
    private int _nextToReport;

    /// <exception cref="IOException">The port is taken.</exception>
    public void Start(int port)
    {
        if (Port != 0)
            throw new InvalidOperationException($"The server already listens on port {Port}. Stop it first.");
        Open(port, Now);
        _cookies = new Cookies();
    }

    public override bool Next(out TransportEvent happened)
    {
        for (; _nextToReport < _connections.Count; _nextToReport++)
        {
            if (_connections[_nextToReport].Next(out happened))
                return true;
        }

        happened = default;
        return false;
    }

    /// <summary>Queues a message for the next <see cref="Flush"/>. Does nothing if the connection has ended.</summary>
    public void Send(KcpConnection connection, ReadOnlySpan<byte> message) => connection.Send(message);

    /// <summary>
    /// Ends a connection after everything sent to it has arrived. The event follows with the next
    /// <see cref="KcpTransport.Poll"/>; no more messages are reported.
    /// </summary>
    public void Disconnect(KcpConnection connection, DisconnectReason reason = DisconnectReason.Left) => connection.BeginClosing(reason);

    public override void Flush(double now)
    {
        for (var i = _connections.Count - 1; i >= 0; i--)
        {
            var connection = _connections[i];
            connection.Flush(now, Elapsed);
            if (!connection.IsOpen && connection.IsOver)
                _connections.RemoveAt(i);
        }
    }

    public override void Stop()
    {
        foreach (var connection in _connections)
        {
            connection.Flush(Now, 0);
            connection.Break(DisconnectReason.Left);
        }

        _connections.Clear();
        Close();
    }

    private protected override void Read(ReadOnlySpan<byte> datagram, in NetAddress from)
    {
        switch ((PacketKind)datagram[0])
        {
            case PacketKind.Hello when datagram.Length == Handshake.HelloSize:
                AnswerHello(Handshake.Number(datagram, 0), Handshake.Number(datagram, 1), from);
                break;
            case PacketKind.Open when datagram.Length == Handshake.OpenSize:
                AnswerOpen(datagram, from);
                break;
            case >= PacketKind.Data when datagram.Length >= KcpConnection.DataHeaderSize:
                var connection = BySession(KcpConnection.SessionOf(datagram));
                if (connection != null && (connection.Address == from || TryMove(connection, datagram, from)))
                    connection.Read(datagram, Now);
                break;
        }
    }

    private protected override void CheckConnections()
    {
        foreach (var connection in _connections)
            connection.CheckTimeouts(Elapsed);
        _nextToReport = 0;
    }

    /// <summary>
    /// A router may give a client another port or another address in the middle of its connection. The connection moves
    /// there when the client has returned a number that was only sent to that address. Without this check, a client could
    /// direct its data at somebody else's machine.
    /// </summary>
    private bool TryMove(KcpConnection connection, ReadOnlySpan<byte> datagram, in NetAddress to)
    {
        var number = (uint)_cookies.Make(to, connection.Session, Now);
        if (KcpConnection.IsPong(datagram, number))
        {
            connection.Address = to;
            return true;
        }

        // As in the handshake, no reply is longer than its datagram.
        if (datagram.Length >= KcpConnection.PingSize)
            connection.Ping(to, number);
        return false;
    }

    private void AnswerHello(ulong protocol, ulong nonce, in NetAddress from)
    {
        if (TryRefuse(protocol, nonce, from))
            return;
        Span<byte> answer = stackalloc byte[Handshake.CookieSize];
        Handshake.Write(answer, PacketKind.Cookie, nonce, _cookies.Make(from, nonce, Now));
        Send(answer, from);
    }

    private void AnswerOpen(ReadOnlySpan<byte> datagram, in NetAddress from)
    {
        var cookie = Handshake.Number(datagram, 2);
        if (BySession(cookie) is { } opened)
        {
            // Its port can also change while the reply is on its way.
            if (opened.Address == from || TryMove(opened, datagram, from))
                opened.PingNow();
            return;
        }

        var nonce = Handshake.Number(datagram, 1);
        if (TryRefuse(Handshake.Number(datagram, 0), nonce, from) || !_cookies.Spend(cookie, from, nonce, Now))
            return;
        ByAddress(from)?.Break(DisconnectReason.Replaced);
        var connection = Connect(from, cookie);
        connection.Key = Handshake.Number(datagram, 3);
        _connections.Add(connection);
    }

    private bool TryRefuse(ulong protocol, ulong nonce, in NetAddress from)
    {
        DisconnectReason reason;
        if (protocol != Settings.Protocol)
            reason = DisconnectReason.OtherVersion;
        else if (_connections.Count >= Settings.MaxClients && ByAddress(from) == null)
            reason = DisconnectReason.ServerFull;
        else
            return false;

        Span<byte> answer = stackalloc byte[Handshake.RefusedSize];
        Handshake.Write(answer, PacketKind.Refused, nonce, (ulong)reason);
        Send(answer, from);
        return true;
    }

    private KcpConnection? BySession(ulong session)
    {
        foreach (var connection in _connections)
        {
            if (connection.Session == session)
                return connection;
        }

        return null;
    }

    private KcpConnection? ByAddress(in NetAddress address)
    {
        foreach (var connection in _connections)
        {
            if (connection.Address == address)
                return connection;
        }

        return null;
    }
}
