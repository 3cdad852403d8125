using Engine.Network;

namespace Engine;

/// <summary>A client, on the server.</summary>
public sealed class Peer
{
    /// <summary>The most complaints about a client that are logged in each interval; the rest are only counted.</summary>
    private const int MostLoggedErrors = 5;
    private const double ErrorInterval = 10;

    /// <summary>
    /// The part of its time that the server spends on one client at most, and the seconds that the client may use in
    /// addition.
    /// </summary>
    private const double TimeShare = 0.2;
    private const double TimeCredit = 1;

    private readonly NetServer _server;
    private readonly NetWriter _queued;
    private double _errorsSince = double.NegativeInfinity;
    private int _errors;
    private double _chargedAt;
    private double _charged;

    internal Peer(NetServer server, Codecs codecs, KcpConnection? connection)
    {
        _server = server;
        _queued = new NetWriter(codecs);
        Connection = connection;
    }

    /// <summary>
    /// Whether it may play. Before that, the client is disconnected if it sends any messages but those allowed before.
    /// </summary>
    public bool Accepted { get; set; }

    /// <summary>Identifies the client when it comes back. Other clients never see it.</summary>
    public ulong Key => Connection?.Key ?? 0;

    /// <summary>Whether this is the client of a host, in the same process.</summary>
    public bool IsLocal => Connection is null;

    /// <summary>The object set by <see cref="NetServer.SetPlayer"/>.</summary>
    public NetObject? Player { get; internal set; }

    /// <summary>The objects to which it may send commands.</summary>
    public IReadOnlyList<NetObject> Owned => OwnedList;

    /// <summary>
    /// The seconds since something has arrived from the client, which sends at least one message a second. 0 for the
    /// client of a host.
    /// </summary>
    public double Silence => Connection?.Silence ?? 0;

    internal List<NetObject> OwnedList { get; } = [];

    internal KcpConnection? Connection { get; }

    /// <summary>Whether it receives the spawned objects.</summary>
    internal bool IsObserving { get; set; }

    internal bool IsLeaving { get; set; }

    /// <summary>Sends a message to this client, in order with everything else.</summary>
    public void Send<T>(T message) where T : INetMessage => _server.Send(this, message);

    /// <summary>Ends the connection after everything sent so far has arrived. The hooks run in the next tick.</summary>
    public void Disconnect() => _server.Disconnect(this, DisconnectReason.Left);

    /// <summary>
    /// Whether an error of this client may be logged. A client with thousands of errors a second would fill the disk
    /// and delay the others, so the rest of them is only counted.
    /// </summary>
    public bool MayLogError()
    {
        var now = _server.Now;
        if (now >= _errorsSince + ErrorInterval)
        {
            LogSkippedErrors();
            _errorsSince = now;
        }

        return ++_errors <= MostLoggedErrors;
    }

    internal void LogSkippedErrors()
    {
        if (_errors > MostLoggedErrors)
            _server.Log.Warning($"{_errors - MostLoggedErrors} more requests of {this} were invalid; they were not logged.");
        _errors = 0;
    }

    /// <summary>
    /// Adds the time that a message has taken. False if the server has spent too much time on this client for too long.
    /// </summary>
    internal bool Charge(TimeSpan time)
    {
        var now = _server.Now;
        // The time of a single message is limited, because a long one is the fault of its handler or of a debugger. It is
        // negative if the system's clock was set back meanwhile.
        _charged = Math.Max(_charged - (now - _chargedAt) * TimeShare, 0) + Math.Clamp(time.TotalSeconds, 0, TimeCredit / 4);
        _chargedAt = now;
        return _charged < TimeCredit;
    }

    /// <summary>Queues complete frames. They are sent together, in messages that fit into one datagram if possible.</summary>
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
