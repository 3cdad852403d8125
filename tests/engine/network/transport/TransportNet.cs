/*
 * Drives a KCP server and its clients over one MemoryNet on a clock that moves only when a test
 * asks. Tick advances the clock and the network together, then lets the server and after it the
 * clients poll, drain their events into text and flush. Run and RunUntil repeat Tick, while the
 * single steps stay open to tests that need another order. Connect only begins a connection, and
 * it takes further ticks until both ends report it.
 */
namespace Engine.Tests;

/// <summary>A server and its clients on one network in memory, ticked in turn. All events are recorded as text.</summary>
internal sealed class TransportNet : IDisposable
{
    public const int ServerPort = 7777;

    private readonly TransportSettings _settings;

    public TransportNet(MemoryNet? net = null, TransportSettings? settings = null)
    {
        Net = net ?? new MemoryNet(seed: 1) { Delay = 0.03 };
        _settings = settings ?? new TransportSettings { Protocol = 1 };
        Server = new KcpServerTransport(_settings, Net);
        Server.Start(ServerPort);
    }

    public MemoryNet Net { get; }

    public KcpServerTransport Server { get; }

    /// <summary>The server's ends, in the order of their opening. Those that ended stay.</summary>
    public List<KcpConnection> Connections { get; } = [];

    public List<string> AtServer { get; } = [];

    public List<Client> Clients { get; } = [];

    public double Now { get; private set; }

    public Client Connect(TransportSettings? settings = null, string host = "localhost", int port = ServerPort, IDatagramNet? through = null)
    {
        var client = new Client(new KcpClientTransport(settings ?? _settings, through ?? Net));
        client.Transport.Connect(host, port, Now);
        Clients.Add(client);
        return client;
    }

    public Client Join()
    {
        var client = Connect();
        RunUntil(() => client.Transport.IsConnected, "a client to connect");
        return client;
    }

    public void Tick(double seconds = 0.02)
    {
        Advance(seconds);
        TickServer();
        foreach (var client in Clients)
            TickClient(client);
    }

    public void Advance(double seconds)
    {
        // The transports read Now while the datagrams wait on the network's own time, so both must
        // move by the same amount.
        Now += seconds;
        Net.Advance(seconds);
    }

    public void TickServer()
    {
        Server.Poll(Now);
        while (Server.Next(out var happened))
        {
            // The connection is kept because a test needs the object itself to send from the
            // server; the text log can't give it back.
            if (happened.Kind == TransportEventKind.Connected)
                Connections.Add(happened.Connection!);
            AtServer.Add(Describe(happened));
        }

        Server.Flush(Now);
    }

    public void TickClient(Client client)
    {
        client.Transport.Poll(Now);
        while (client.Transport.Next(out var happened))
            client.Events.Add(Describe(happened));
        client.Transport.Flush(Now);
    }

    public void Run(double seconds)
    {
        // Time goes in whole ticks, so the end may be overshot by part of one: Run(0.05) from zero
        // makes three ticks and stops at 0.06.
        for (var end = Now + seconds; Now < end;)
            Tick();
    }

    public void RunUntil(Func<bool> test, string wanted)
    {
        for (var ticks = 0; !test(); ticks++)
        {
            // The test is asked before each tick, so a condition that already holds costs no time.
            // The limit is 2000 ticks of 0.02, or 40 simulated seconds.
            Assert.True(ticks < 2000, $"Waited in vain for {wanted}. At the server: {string.Join(", ", AtServer)}");
            Tick();
        }
    }

    public void Dispose()
    {
        foreach (var client in Clients)
            client.Transport.Dispose();
        Server.Dispose();
    }

    private static string Describe(TransportEvent happened) => happened.Kind switch
    {
        TransportEventKind.Message => System.Text.Encoding.UTF8.GetString(happened.Message),
        TransportEventKind.Disconnected => $"ended: {happened.Reason}",
        _ => "connected",
    };

    public sealed record Client(KcpClientTransport Transport)
    {
        public List<string> Events { get; } = [];

        public void Send(string text) => Transport.Send(System.Text.Encoding.UTF8.GetBytes(text));
    }
}
