using Engine.Network;

namespace Engine;

/// <summary>A client as the server sees it.</summary>
public sealed class Peer
{
    private readonly NetServer _server;
    private readonly NetWriter _queued;

    internal Peer(NetServer server, Codecs codecs, KcpConnection? connection)
    {
        _server = server;
        _queued = new NetWriter(codecs);
        Connection = connection;
    }

    /// <summary>Until it is accepted, every message but those that are open to all costs a client the connection.</summary>
    public bool Accepted { get; set; }

    /// <summary>The client in the server's own process.</summary>
    public bool IsLocal => Connection is null;

    /// <summary>What <see cref="NetServer.SetPlayer"/> gave it.</summary>
    public NetObject? Player { get; internal set; }

    /// <summary>The objects that take its commands.</summary>
    public IReadOnlyList<NetObject> Owned => OwnedList;

    internal List<NetObject> OwnedList { get; } = [];

    internal KcpConnection? Connection { get; }

    /// <summary>It sees the spawned objects.</summary>
    internal bool IsObserving { get; set; }

    internal bool IsLeaving { get; set; }

    /// <summary>Sends a message in order with everything else that goes to this client.</summary>
    public void Send<T>(T message) where T : INetMessage => _server.Send(this, message);

    /// <summary>Ends the connection when what was sent so far has arrived. The hooks run in the next tick.</summary>
    public void Disconnect() => _server.Disconnect(this, DisconnectReason.Left);

    /// <summary>Queues whole frames. They leave together, in messages that fit into a datagram where they can.</summary>
    internal void Queue(ReadOnlySpan<byte> frames, KcpServerTransport transport)
    {
        if (_queued.Length + frames.Length > KcpConversation.LargestSegment)
            Flush(transport);
        _queued.WriteBytes(frames);
    }

    internal void Flush(KcpServerTransport transport)
    {
        if (_queued.Length > 0 && Connection is not null)
            transport.Send(Connection, _queued.Written);
        _queued.Clear();
    }

    public override string ToString() => Connection is null ? "the own client" : $"the client at {Connection.Address}";
}
