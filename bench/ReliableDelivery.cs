/*
 * Compares two transports, which KcpLine and LiteNetLine wrap behind ILine so that Send can treat
 * them alike. Run measures both at three rates of loss; Measure calls Send twice for each, first
 * with the whole budget at once and then with a budget that grows with time. Send puts a
 * LossyRelay between client and server, sends numbered messages, and takes their delays in the
 * line's Received handler. Wait ticks the line, and arrivals are handled inside that tick.
 */
using System.Buffers.Binary;
using System.Diagnostics;
using Engine;
using LiteNetLib;
using NetManager = LiteNetLib.NetManager;

namespace Bench;

/// <summary>
/// Reliable, ordered messages from a server to a client over a bad connection, compared with a library that many games
/// use: the time for two megabytes, and the delay of a message at 100 KB a second. Both are ticked 60 times a second.
/// </summary>
internal static class ReliableDelivery
{
    private const int BulkBytes = 2_000_000;
    private const int BytesPerSecond = 100_000;
    private const double SteadySeconds = 20;
    private static readonly TimeSpan Tick = TimeSpan.FromSeconds(1 / 60.0);

    public static IEnumerable<Row> Run()
    {
        var rows = new List<Row>();
        Console.WriteLine("50 ms each way; loss | transport   | 2 MB     | on the wire | delay at 100 KB/s: median, 99 %, longest");
        foreach (var loss in (double[])[0, 0.05, 0.15])
        {
            var (ours, theirs) = (Measure("Vortane", loss, () => new KcpLine()), Measure("LiteNetLib", loss, () => new LiteNetLine()));
            // Below 1, the engine's transport is faster: 3 s against 8 s gives 0.375.
            rows.Add(new($"2 MB in messages at {loss:P0} loss, compared with LiteNetLib", ours.Bulk / theirs.Bulk, 0.5, " times"));
            rows.Add(new($"99th percentile of delays at 100 KB a second and {loss:P0} loss, compared with LiteNetLib", ours.Delay / theirs.Delay, 1, " times"));
        }

        return rows;
    }

    private static (double Bulk, double Delay) Measure(string name, double loss, Func<ILine> open)
    {
        var (bulk, _, bytes) = Send(open, loss, _ => BulkBytes);
        // After 0.5 s, 50,000 bytes may have been sent; after 20 s the budget stops growing at
        // 2,000,000.
        var (_, delays, _) = Send(open, loss, seconds => (long)(Math.Min(seconds, SteadySeconds) * BytesPerSecond));
        delays.Sort();
        var late = delays[delays.Count * 99 / 100];
        Console.WriteLine($"{loss,20:P0} | {name,-11} | {bulk,6:F2} s | {bytes / 1e6,8:F2} MB | {delays[delays.Count / 2] * 1000,6:F0} {late * 1000,6:F0} {delays[^1] * 1000,6:F0} ms");
        return (bulk, late);
    }

    /// <param name="budget">The number of bytes that may have been sent after a number of seconds.</param>
    private static (double Seconds, List<double> Delays, long Bytes) Send(Func<ILine> open, double loss, Func<double, long> budget)
    {
        using var line = open();
        using var relay = new LossyRelay(line.ServerPort, TimeSpan.FromMilliseconds(50), loss);
        // The client gets the relay's port instead of the server's, so that its traffic meets the
        // loss and the delay.
        line.Connect(relay.Port);
        while (!line.IsConnected)
            Wait(line);

        // The fixed seed gives both transports the same sequence of message sizes.
        var random = new Random(7);
        var sentAt = new List<long>();
        var delays = new List<double>();
        line.Received = message =>
        {
            var number = BinaryPrimitives.ReadInt32LittleEndian(message);
            // The number of delays so far is the next expected number. A missing, repeated or
            // swapped message therefore ends the benchmark instead of passing for a good result.
            if (number != delays.Count)
                throw new InvalidOperationException($"Message {number} arrived instead of {delays.Count}.");
            delays.Add(Stopwatch.GetElapsedTime(sentAt[number]).TotalSeconds);
        };
        // The largest possible time gives the final budget, at which the sending ends.
        var total = budget(double.MaxValue);
        var start = Stopwatch.GetTimestamp();
        // Leaves the traffic of the connecting phase out of the count.
        var before = relay.BytesSeen;
        // Goes on after the last message is sent, until each one has arrived.
        for (long sent = 0; sent < total || delays.Count < sentAt.Count; Wait(line))
        {
            // Sends what has become due since the last tick: at the steady rate about 1,667 bytes,
            // or three messages. The last message may exceed the budget by up to 999 bytes.
            for (var allowed = budget(Stopwatch.GetElapsedTime(start).TotalSeconds); sent < allowed;)
            {
                var message = new byte[random.Next(100, 1001)];
                // The number is also the index of the message's time in sentAt, so it must be
                // written before the Add.
                BinaryPrimitives.WriteInt32LittleEndian(message, sentAt.Count);
                sentAt.Add(Stopwatch.GetTimestamp());
                line.Send(message);
                sent += message.Length;
            }
        }

        return (Stopwatch.GetElapsedTime(start).TotalSeconds, delays, relay.BytesSeen - before);
    }

    private static void Wait(ILine line)
    {
        var start = Stopwatch.GetTimestamp();
        line.Tick();
        // A tick that took 4 ms is followed by a sleep of about 12.7 ms; one that took longer than
        // 1/60 s is followed by none.
        if (Tick - Stopwatch.GetElapsedTime(start) is { Ticks: > 0 } rest)
            Thread.Sleep(rest);
    }

    private interface ILine : IDisposable
    {
        int ServerPort { get; }

        bool IsConnected { get; }

        MessageHandler Received { set; }

        void Connect(int port);

        void Send(byte[] message);

        void Tick();
    }

    private delegate void MessageHandler(ReadOnlySpan<byte> message);

    private sealed class KcpLine : ILine
    {
        private readonly KcpServerTransport _server = new(new TransportSettings());
        private readonly KcpClientTransport _client = new(new TransportSettings());
        private KcpConnection? _connection;

        /// <summary>
        /// Starts the server here because Send reads ServerPort before it calls Connect.
        /// </summary>
        public KcpLine() => _server.Start(0);

        public int ServerPort => _server.Port;

        public bool IsConnected => _connection != null;

        public MessageHandler Received { private get; set; } = _ => { };

        private static double Now => Stopwatch.GetElapsedTime(0).TotalSeconds;

        public void Connect(int port) => _client.Connect("127.0.0.1", port, Now);

        public void Send(byte[] message) => _server.Send(_connection!, message);

        public void Tick()
        {
            _server.Flush(Now);
            _client.Flush(Now);
            _server.Poll(Now);
            // An event at the server supplies the connection to which Send writes, which also
            // makes IsConnected true.
            while (_server.Next(out var happened))
                _connection = happened.Connection;
            _client.Poll(Now);
            while (_client.Next(out var happened))
            {
                if (happened.Kind == TransportEventKind.Message)
                    Received(happened.Message);
            }
        }

        public void Dispose()
        {
            _client.Dispose();
            _server.Dispose();
        }
    }

    private sealed class LiteNetLine : ILine
    {
        private readonly NetManager _server, _client;
        private NetPeer? _peer;

        public LiteNetLine()
        {
            var atServer = new EventBasedNetListener();
            atServer.ConnectionRequestEvent += request => request.Accept();
            atServer.PeerConnectedEvent += peer => _peer = peer;
            var atClient = new EventBasedNetListener();
            // Reads the property at each message, so a handler that is set later is used too.
            // AutoRecycle takes the reader back after the event, so the span must be read during
            // the call.
            atClient.NetworkReceiveEvent += (_, reader, _, _) => Received(reader.GetRemainingBytesSpan());
            _server = new NetManager(atServer) { AutoRecycle = true };
            _client = new NetManager(atClient) { AutoRecycle = true };
            _server.Start();
            _client.Start();
        }

        public int ServerPort => _server.LocalPort;

        public bool IsConnected => _peer != null;

        public MessageHandler Received { private get; set; } = _ => { };

        public void Connect(int port) => _client.Connect("127.0.0.1", port, "");

        public void Send(byte[] message) => _peer!.Send(message, DeliveryMethod.ReliableOrdered);

        public void Tick()
        {
            // PollEvents raises the listeners' events on the calling thread, so _peer and the
            // handler need no lock.
            _server.PollEvents();
            _client.PollEvents();
        }

        public void Dispose()
        {
            _client.Stop();
            _server.Stop();
        }
    }
}
