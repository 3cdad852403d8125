using Engine.Network;

namespace Engine;

/// <summary>A client as the server sees it.</summary>
public sealed class Peer
{
    /// <summary>The most complaints about a client that are logged in each interval; the rest are only counted.</summary>
    private const int MostComplaints = 5;
    private const double ComplaintInterval = 10;

    /// <summary>
    /// The share of its time that the server spends on one client, and the seconds that the client may use beyond it.
    /// </summary>
    private const double TimeShare = 0.2;
    private const double TimeCredit = 1;

    private readonly NetServer _server;
    private readonly NetWriter _queued;
    private double _complaintsSince = double.NegativeInfinity;
    private int _complaints;
    private double _chargedAt;
    private double _charged;

    internal Peer(NetServer server, Codecs codecs, KcpConnection? connection)
    {
        _server = server;
        _queued = new NetWriter(codecs);
        Connection = connection;
    }

    /// <summary>Until it is accepted, every message but those that are open to all costs a client the connection.</summary>
    public bool Accepted { get; set; }

    /// <summary>The key by which the client is recognised when it comes back. Other clients never see it.</summary>
    public ulong Key => Connection?.Key ?? 0;

    /// <summary>The client in the server's own process.</summary>
    public bool IsLocal => Connection is null;

    /// <summary>What <see cref="NetServer.SetPlayer"/> gave it.</summary>
    public NetObject? Player { get; internal set; }

    /// <summary>The objects that take its commands.</summary>
    public IReadOnlyList<NetObject> Owned => OwnedList;

    /// <summary>
    /// Seconds since anything has come from the client, which sends something every second while it is
    /// alive. 0 for the own one.
    /// </summary>
    public double Silence => Connection?.Silence ?? 0;

    internal List<NetObject> OwnedList { get; } = [];

    internal KcpConnection? Connection { get; }

    /// <summary>It sees the spawned objects.</summary>
    internal bool IsObserving { get; set; }

    internal bool IsLeaving { get; set; }

    /// <summary>Sends a message in order with everything else that goes to this client.</summary>
    public void Send<T>(T message) where T : INetMessage => _server.Send(this, message);

    /// <summary>Ends the connection when what was sent so far has arrived. The hooks run in the next tick.</summary>
    public void Disconnect() => _server.Disconnect(this, DisconnectReason.Left);

    /// <summary>
    /// Whether something that this client did wrong may go into the log. A client that does it thousands of times a
    /// second would fill the disk and hold up the others; of the rest only the number is written down.
    /// </summary>
    public bool MayComplain()
    {
        var now = _server.Now;
        if (now >= _complaintsSince + ComplaintInterval)
        {
            TellComplaints();
            _complaintsSince = now;
        }

        return ++_complaints <= MostComplaints;
    }

    internal void TellComplaints()
    {
        if (_complaints > MostComplaints)
            _server.Log.Warning($"{_complaints - MostComplaints} more requests of {this} were invalid; they were not logged.");
        _complaints = 0;
    }

    /// <summary>Counts what a message has cost. False when the server has spent too much on this client for too long.</summary>
    internal bool Charge(TimeSpan time)
    {
        var now = _server.Now;
        // The time of a single long message is capped: it is the fault of its handler, or of a debugger. It is negative
        // when the system's clock was set back meanwhile.
        _charged = Math.Max(_charged - (now - _chargedAt) * TimeShare, 0) + Math.Clamp(time.TotalSeconds, 0, TimeCredit / 4);
        _chargedAt = now;
        return _charged < TimeCredit;
    }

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
