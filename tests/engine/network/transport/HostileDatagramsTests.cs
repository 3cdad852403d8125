/*
 * Fires forged datagrams at a running server while three clients exchange numbers with it over a
 * simulated net. After every 20 datagrams a tick advances the clock, lets the server send each
 * message back to its sender, and then runs the clients. The third client is connected through a
 * wiretap, which supplies real datagrams to distort and sends the results from that client's own
 * port. At the end the honest clients must have connected just once and missed hardly an echo, and
 * memory must have stayed level.
 */
using System.Buffers.Binary;

namespace Engine.Tests;

/// <summary>Runs alone: it measures the memory of the whole process.</summary>
[CollectionDefinition(nameof(HostileDatagramsTests), DisableParallelization = true)]
[Collection(nameof(HostileDatagramsTests))]
public sealed class HostileDatagramsTests
{
    private const int ServerPort = 7777;
    /// <summary>
    /// A tick lasts 20 ms, so the default of 30000 datagrams makes 1500 ticks, or 30 simulated
    /// seconds.
    /// </summary>
    private const int DatagramsPerTick = 20;

    /// <summary>For a longer run, set HOSTILE_DATAGRAMS=1000000.</summary>
    private static readonly int Count = int.Parse(Environment.GetEnvironmentVariable("HOSTILE_DATAGRAMS") ?? "30000");

    /// <summary>
    /// Noise and changed copies of real datagrams, from a stranger and from a connected client. That client may be
    /// disconnected and connects again; the others must not notice, and the server's memory must not grow.
    /// </summary>
    [Fact]
    public void PlayersPlayOnWhileTheServerIsShotAt()
    {
        var net = new MemoryNet(seed: 4) { Delay = 0.01 };
        var settings = new TransportSettings { Protocol = 1 };
        using var transport = new KcpServerTransport(settings, net);
        transport.Start(ServerPort);
        var tap = new Wiretap(net);
        var cheater = new Player(new KcpClientTransport(settings, tap), isHonest: false);
        Player[] players = [new(new KcpClientTransport(settings, net)), new(new KcpClientTransport(settings, net)), cheater];
        using var stranger = net.Open(0);

        var server = new NetAddress(NetAddress.Loopback, ServerPort);
        var random = new Random(9);
        var datagram = new byte[1400];
        var now = 0.0;
        var memory = 0L;
        for (var i = 0; i < Count; i++)
        {
            // This also runs before the very first datagram, as the wiretap cannot forge until its
            // client has opened a port.
            if (i % DatagramsPerTick == 0)
                Tick();
            // The first fifth is left for buffers and caches to reach their usual size; only
            // growth after that counts.
            if (i == Count / 5)
                memory = GC.GetTotalMemory(true);
            var length = Make(datagram, tap.Last, random);
            if (random.Next(2) == 0)
                stranger.Send(datagram.AsSpan(0, length), server);
            else
                tap.Forge(datagram.AsSpan(0, length), server);
        }

        // The range has no real lower end, since memory may shrink.
        Assert.InRange(GC.GetTotalMemory(true) - memory, long.MinValue, 2_000_000);
        // A second connection shows that forged datagrams reached the cheater's session and ended
        // it. Without that the test would prove little.
        Assert.True(cheater.Joined > 1, "What the cheater sends never came as far as a session.");
        Assert.All(players[..2], player =>
        {
            Assert.Equal(1, player.Joined);
            // With the default count this is 1480 to 1500 echoes. The 20 allow for connecting and
            // for echoes still on their way at the end.
            Assert.InRange(player.Echoes, Count / DatagramsPerTick - 20, Count / DatagramsPerTick);
        });

        // The server runs before the clients, so an echo leaves in the same tick in which its
        // message was taken.
        void Tick()
        {
            now += 0.02;
            net.Advance(0.02);
            transport.Poll(now);
            while (transport.Next(out var happened))
            {
                if (happened.Kind == TransportEventKind.Message)
                    transport.Send(happened.Connection!, happened.Message);
            }

            transport.Flush(now);
            foreach (var player in players)
                player.Tick(now);
            // Empties the stranger's port so that answers do not pile up there and count as
            // growth. The shared buffer may be overwritten, because Make fills it again
            // afterwards.
            while (stranger.Receive(datagram, out _, out _))
            {
            }
        }
    }

    /// <summary>
    /// Returns the length to send. A quarter is pure noise, and so is everything until the client
    /// has sent something to copy.
    /// </summary>
    private static int Make(Span<byte> datagram, ReadOnlySpan<byte> real, Random random)
    {
        if (real.IsEmpty || random.Next(4) == 0)
        {
            var noise = datagram[..random.Next(datagram.Length)];
            random.NextBytes(noise);
            // The first byte holds the kind of packet. Half of the noise gets a low one, from 0 to
            // 9.
            if (noise.Length > 0 && random.Next(2) == 0)
                noise[0] %= 10;
            return noise.Length;
        }

        // Changes that leave the session and conversation numbers intact get furthest.
        var untouched = random.Next(3) == 0 ? 0 : Math.Min(real.Length - 1, KcpConnection.DataHeaderSize + 4);
        // In two of three cases the start stays as it was. The limit of real.Length - 1 leaves at
        // least one byte to change, even in a very short datagram.
        real.CopyTo(datagram);
        // One to four bytes are overwritten. A new value can equal the old one, so an exact
        // repetition is possible too.
        for (var changes = random.Next(1, 5); changes > 0; changes--)
            datagram[random.Next(untouched, real.Length)] = (byte)random.Next(256);
        // One in five gets a random length, from nothing to 29 bytes too many. The surplus is
        // whatever the buffer held before.
        return random.Next(5) == 0 ? random.Next(real.Length + 30) : real.Length;
    }

    /// <summary>Sends a number each tick, and expects each back exactly once and in order.</summary>
    private sealed class Player(KcpClientTransport transport, bool isHonest = true)
    {
        private readonly byte[] _message = new byte[sizeof(int)];
        /// <summary>
        /// Set on the attempt, not on success, and cleared by any disconnection, so that the next
        /// tick tries again.
        /// </summary>
        private bool _isIn;
        private int _sent;

        public int Joined { get; private set; }

        public int Echoes { get; private set; }

        public void Tick(double now)
        {
            if (!_isIn)
            {
                transport.Connect("localhost", ServerPort, now);
                _isIn = true;
                // Numbering starts afresh with each connection, as Echoes is also the next number
                // expected.
                _sent = Echoes = 0;
            }

            transport.Poll(now);
            while (transport.Next(out var happened))
            {
                // The third echo must carry a 2; a lost, repeated or overtaking one breaks the
                // match. The cheater's are not compared, since forged data may have entered its
                // stream.
                if (happened.Kind == TransportEventKind.Connected)
                    Joined++;
                else if (happened.Kind == TransportEventKind.Disconnected)
                    _isIn = false;
                else if (isHonest)
                    Assert.Equal(Echoes++, BinaryPrimitives.ReadInt32LittleEndian(happened.Message));
            }

            if (transport.IsConnected)
            {
                BinaryPrimitives.WriteInt32LittleEndian(_message, _sent++);
                transport.Send(_message);
            }

            transport.Flush(now);
        }
    }

    /// <summary>Passes a client's datagrams on, keeps the last ones, and sends others from its address.</summary>
    private sealed class Wiretap(IDatagramNet net) : IDatagramNet, IDatagrams
    {
        private readonly byte[] _last = new byte[KcpConnection.LargestDatagram];
        private int _length;
        private IDatagrams? _port;

        /// <summary>
        /// A view of the live buffer: the client's next Send changes it.
        /// </summary>
        public ReadOnlySpan<byte> Last => _last.AsSpan(0, _length);

        public int LocalPort => _port!.LocalPort;

        /// <summary>
        /// Acts as both net and port. Opening again replaces the port, so that Forge follows the
        /// client to its newest address.
        /// </summary>
        public IDatagrams Open(int port, bool thisMachineOnly = false)
        {
            _port = net.Open(port);
            return this;
        }

        public Task<NetAddress[]> Find(string host, int port) => net.Find(host, port);

        public bool Receive(Span<byte> buffer, out int length, out NetAddress from) => _port!.Receive(buffer, out length, out from);

        public void Send(ReadOnlySpan<byte> datagram, in NetAddress to)
        {
            datagram.CopyTo(_last);
            _length = datagram.Length;
            Forge(datagram, to);
        }

        /// <summary>
        /// Leaves the recorded datagram alone, so that Last stays one that the client itself sent.
        /// </summary>
        public void Forge(ReadOnlySpan<byte> datagram, in NetAddress to) => _port!.Send(datagram, to);

        public void Dispose() => _port!.Dispose();
    }
}
