using Engine.Network;

namespace Engine;

/// <summary>The connections of a server to its clients.</summary>
public sealed class KcpServerTransport(TransportSettings settings, IDatagramNet? net = null) : KcpTransport(settings, net)
{
    private readonly List<KcpConnection> _connections = [];
    private readonly Dictionary<NetAddress, KcpConnection> _byAddress = [];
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
    /// Ends a connection after everything sent to it has arrived. The event follows with the next <see
    /// cref="KcpTransport.Poll"/>; no more messages are reported.
    /// </summary>
    public void Disconnect(KcpConnection connection, DisconnectReason reason = DisconnectReason.Left) => connection.BeginClosing(reason);

    public override void Flush(double now)
    {
        for (var i = _connections.Count - 1; i >= 0; i--)
        {
            var connection = _connections[i];
            connection.Flush(now, Elapsed);
            if (connection.IsOpen || !connection.IsOver)
                continue;
            _connections.RemoveAt(i);
            if (_byAddress.GetValueOrDefault(connection.Address) == connection)
                _byAddress.Remove(connection.Address);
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
        _byAddress.Clear();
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
                AnswerOpen(Handshake.Number(datagram, 0), Handshake.Number(datagram, 1), Handshake.Number(datagram, 2), Handshake.Number(datagram, 3), from);
                break;
            case >= PacketKind.Data when datagram.Length >= KcpConnection.DataHeaderSize:
                if (_byAddress.GetValueOrDefault(from) is { } known && known.Owns(datagram))
                    known.Read(datagram, Now);
                else
                    ReadFromNewAddress(datagram, from);
                break;
        }
    }

    /// <summary>A router may give a client another port or another address in the middle of its connection.</summary>
    private void ReadFromNewAddress(ReadOnlySpan<byte> datagram, in NetAddress from)
    {
        foreach (var connection in _connections)
        {
            if (!connection.Owns(datagram))
                continue;
            var before = connection.Address;
            if (!connection.HasMoved(datagram, from))
                return;
            if (_byAddress.GetValueOrDefault(before) == connection)
                _byAddress.Remove(before);
            _byAddress[from] = connection;
            return;
        }
    }

    private protected override void CheckConnections()
    {
        foreach (var connection in _connections)
            connection.CheckTimeouts(Elapsed);
        _nextToReport = 0;
    }

    private void AnswerHello(ulong protocol, ulong nonce, in NetAddress from)
    {
        if (TryRefuse(protocol, nonce, from))
            return;
        Span<byte> answer = stackalloc byte[Handshake.CookieSize];
        Handshake.Write(answer, PacketKind.Cookie, nonce, _cookies.Make(from, nonce, Now));
        Send(answer, from);
    }

    private void AnswerOpen(ulong protocol, ulong nonce, ulong cookie, ulong key, in NetAddress from)
    {
        var known = _byAddress.GetValueOrDefault(from);
        if (known?.Session == cookie)
        {
            known.PingNow();
            return;
        }

        if (TryRefuse(protocol, nonce, from) || !_cookies.Spend(cookie, from, nonce, Now))
            return;
        known?.Break(DisconnectReason.Replaced);
        var connection = Connect(from, cookie);
        connection.Key = key;
        _connections.Add(connection);
        _byAddress[from] = connection;
    }

    private bool TryRefuse(ulong protocol, ulong nonce, in NetAddress from)
    {
        DisconnectReason reason;
        if (protocol != Settings.Protocol)
            reason = DisconnectReason.OtherVersion;
        else if (_connections.Count >= Settings.MaxClients && !_byAddress.ContainsKey(from))
            reason = DisconnectReason.ServerFull;
        else
            return false;

        Span<byte> answer = stackalloc byte[Handshake.RefusedSize];
        Handshake.Write(answer, PacketKind.Refused, nonce, (ulong)reason);
        Send(answer, from);
        return true;
    }
}
