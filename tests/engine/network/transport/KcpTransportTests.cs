/*
 * Tests the server and client transports together on a simulated net, where TransportNet gathers
 * the events of each side as text to compare. Most tests use whole clients. Where single packets
 * matter, a bare socket and Ask play the client by hand: hello, cookie, open, and then the
 * server's ping. Router stands between a client and the net and changes the port from which it
 * sends, to show that a session survives a new address but cannot be taken over by a mere copy or
 * a guess.
 */
using System.Buffers.Binary;
using Engine.Network;

namespace Engine.Tests;

public sealed class KcpTransportTests
{
    private static readonly NetAddress ServerAddress = new(NetAddress.Loopback, TransportNet.ServerPort);

    [Fact]
    public void MessagesGoBothWaysUntilTheClientLeaves()
    {
        using var net = new TransportNet();
        var client = net.Join();
        client.Send("hello");
        client.Send("there");
        // Sent before any tick has carried the client's messages, so both directions are under way
        // at once.
        net.Server.Send(net.Connections[0], "welcome"u8);
        net.Run(2);
        Assert.Equal(["connected", "hello", "there"], net.AtServer);
        Assert.Equal(["connected", "welcome"], client.Events);
        Assert.InRange(client.Transport.RoundTrip, 0.06f, 0.1f);

        client.Send("bye");
        // Stopping directly after a Send must not swallow the message: "bye" has to arrive ahead
        // of the end.
        client.Transport.Stop();
        net.Run(0.1);
        Assert.Equal(["bye", "ended: Left"], net.AtServer[^2..]);
    }

    [Theory]
    [InlineData("another version", DisconnectReason.OtherVersion, 2ul, "localhost", TransportNet.ServerPort)]
    [InlineData("no place left", DisconnectReason.ServerFull, 1ul, "localhost", TransportNet.ServerPort)]
    [InlineData("nobody there", DisconnectReason.NoAnswer, 1ul, "localhost", 1234)]
    [InlineData("no such host", DisconnectReason.UnknownHost, 1ul, "nowhere", TransportNet.ServerPort)]
    public void WhoCannotConnectIsToldWhyOnce(string why, DisconnectReason reason, ulong protocol, string host, int port)
    {
        // There is room for one client, and Join takes it. The client with protocol 2 thus has two
        // grounds for refusal, and must be told of the version rather than the full server.
        using var net = new TransportNet(settings: new TransportSettings { Protocol = 1, MaxClients = 1 });
        net.Join();
        var client = net.Connect(new TransportSettings { Protocol = protocol }, host, port);
        // Long enough for the slowest case, in which nobody answers and the client has to give up
        // by itself.
        net.Run(11);
        Assert.True(client.Events.SequenceEqual([$"ended: {reason}"]), $"{why}: {string.Join(", ", client.Events)}");
        Assert.Equal(["connected"], net.AtServer);
    }

    [Fact]
    public void ALongLoadIsNoSilenceButSilenceIs()
    {
        using var net = new TransportNet();
        var client = net.Join();
        // For 400 steps of 20 ms, 8 seconds in all, only the server runs, as if the client were
        // loading. It sends a message at steps 0, 100, 200 and 300.
        for (var i = 0; i < 400; i++)
        {
            net.Advance(0.02);
            if (i % 100 == 0)
                net.Server.Send(net.Connections[0], "state"u8);
            net.TickServer();
        }

        net.Tick(8);
        Assert.Equal(["connected", "state", "state", "state", "state"], client.Events);
        net.Run(3);
        Assert.True(client.Transport.IsConnected);
        // The 8 seconds of standing still must not be taken for a slow line.
        Assert.InRange(client.Transport.RoundTrip, 0.06f, 0.1f);

        // Now nothing gets through in either direction, so each side has to notice the silence for
        // itself.
        net.Net.Loss = 1;
        net.Run(11);
        Assert.Equal("ended: Silence", client.Events[^1]);
        Assert.Equal(["connected", "ended: Silence"], net.AtServer);
    }

    [Fact]
    public void WhatWasSentBeforeADisconnectStillArrives()
    {
        using var net = new TransportNet(new MemoryNet(seed: 3) { Delay = 0.03, Jitter = 0.03, Loss = 0.2 });
        var client = net.Join();
        // Queues 100,000 bytes ahead of the reason, on a line that loses a fifth, so that much is
        // still unsent or lost when the disconnect is called.
        for (var i = 0; i < 20; i++)
            net.Server.Send(net.Connections[0], new byte[5000]);
        net.Server.Send(net.Connections[0], "the reason"u8);
        net.Server.Disconnect(net.Connections[0]);
        // The server has already ended the connection on its side, so this must not appear among
        // its events.
        client.Send("too late");
        net.Run(1.5);
        Assert.Equal(["the reason", "ended: Left"], client.Events[^2..]);
        Assert.Equal(["connected", "ended: Left"], net.AtServer);
    }

    [Fact]
    public void WhoTakesTooSlowlyIsDisconnected()
    {
        using var net = new TransportNet();
        var slow = net.Join();
        var other = net.Join();
        // Queues 5 MB without a tick in between, far more than can leave in time.
        for (var i = 0; i < 100; i++)
            net.Server.Send(net.Connections[0], new byte[50_000]);
        net.Run(0.2);
        Assert.Equal(["connected", "connected", "ended: TooSlow"], net.AtServer);
        // The slow client is still told the reason, and the other one is not affected.
        Assert.Equal("ended: TooSlow", slow.Events[^1]);
        Assert.True(other.Transport.IsConnected);
    }

    [Fact]
    public void OnlyTheOwnerOfAnAddressCanOpenAConnectionFromIt()
    {
        // This net has no delay set, so a question and its answer fit into the single tick of Ask.
        using var net = new TransportNet(new MemoryNet());
        using var honest = net.Net.Open(5000);
        using var stranger = net.Net.Open(6000);

        var hello = new byte[Handshake.HelloSize];
        Handshake.Write(hello, PacketKind.Hello, first: 1, second: 77);
        // The server answers a hello with a cookie and reports no connection yet.
        var cookie = Ask(net, honest, hello);
        Assert.Equal(Handshake.CookieSize, cookie.Length);

        var open = new byte[Handshake.OpenSize];
        // An open repeats both numbers of the hello and adds the one from the cookie, which shows
        // that the sender received it.
        Handshake.Write(open, PacketKind.Open, 1, 77, Handshake.Number(cookie, 1));
        // The same bytes from port 6000 get no answer, as the cookie was made out to port 5000.
        Assert.Empty(Ask(net, stranger, open));
        Assert.Empty(net.AtServer);

        var ping = Ask(net, honest, open);
        Assert.Equal((byte)PacketKind.Ping, ping[0]);
        Assert.Equal(["connected"], net.AtServer);
        // The client repeats its open if the answer was lost. It gets another ping, but no second
        // connection is reported.
        Assert.Equal((byte)PacketKind.Ping, Ask(net, honest, open)[0]);

        // A session only counts from its own address, and only with the right number.
        var close = new byte[KcpConnection.DataHeaderSize + 1];
        // The ping's header carries the session number, which starts at byte 1, after the kind of
        // packet.
        ping.AsSpan(0, KcpConnection.DataHeaderSize).CopyTo(close);
        close[0] = (byte)PacketKind.Close;
        Assert.Empty(Ask(net, stranger, close));
        // Makes the session number wrong by one step. The decrement further down restores it, even
        // if the byte wrapped.
        close[1]++;
        Assert.Empty(Ask(net, honest, close));
        Assert.Equal(["connected"], net.AtServer);

        close[1]--;
        Ask(net, honest, close);
        Assert.Equal(["connected", "ended: Left"], net.AtServer);
        // An open that has been used does not bring the connection back after its end.
        Assert.Empty(Ask(net, honest, open));
        Assert.Equal(2, net.AtServer.Count);
    }

    [Fact]
    public void ANewConnectionFromTheSameAddressEndsTheOldOne()
    {
        using var net = new TransportNet(new MemoryNet());
        using var socket = net.Net.Open(5000);
        // Two full handshakes from one port. Only the nonce differs, which tells a new client from
        // a repeated open.
        for (var nonce = 1ul; nonce <= 2; nonce++)
        {
            var hello = new byte[Handshake.HelloSize];
            Handshake.Write(hello, PacketKind.Hello, 1, nonce);
            var open = new byte[Handshake.OpenSize];
            Handshake.Write(open, PacketKind.Open, 1, nonce, Handshake.Number(Ask(net, socket, hello), 1));
            Ask(net, socket, open);
        }

        net.Tick();
        // The old connection ends before the new one is reported, so nobody sees two at the same
        // address.
        Assert.Equal(["connected", "ended: Replaced", "connected"], net.AtServer);
    }

    /// <summary>
    /// The interval is the time in seconds between two changes. With a delay of 0.03 the third row
    /// leaves 0.06, just one round trip, so the port has changed again by the time an answer could
    /// be back. The last row changes it with every tick and alternates between two ports that stay
    /// open.
    /// </summary>
    [Theory]
    [InlineData("now and then", 12, 5, 0, false)]
    [InlineData("on a line that loses a fifth", 3, 20, 0.2, false)]
    [InlineData("before it can answer the server", 0.06, 20, 0, false)]
    [InlineData("in each tick, between two that both work", 0.02, 200, 0, true)]
    public void AClientStaysConnectedWhenItsPortChanges(string when, double interval, int changes, double loss, bool reusesPorts)
    {
        using var net = new TransportNet(new MemoryNet(seed: 5) { Delay = 0.03, Loss = loss });
        var router = new Router(net.Net, reusesPorts);
        var client = net.Connect(through: router);
        net.RunUntil(() => client.Transport.IsConnected, "a client to connect");
        for (var i = 0; i < changes; i++)
        {
            router.ChangePort();
            client.Send("hello");
            // Goes to the address the server knows at this moment, which the router may have
            // closed already.
            net.Server.Send(net.Connections[0], "welcome"u8);
            net.Run(interval);
        }

        net.Run(2);
        // Each message must arrive once, with no end and no second connection in between.
        string[] atServer = ["connected", .. Enumerable.Repeat("hello", changes)];
        string[] atClient = ["connected", .. Enumerable.Repeat("welcome", changes)];
        Assert.True(net.AtServer.SequenceEqual(atServer), $"{when}: {string.Join(", ", net.AtServer)}");
        Assert.True(client.Events.SequenceEqual(atClient), $"{when}: {string.Join(", ", client.Events)}");
    }

    [Theory]
    [InlineData("the cookie is on its way", 0.08)]
    [InlineData("the first ping of the server is on its way", 0.16)]
    public void AClientConnectsOnceIfItsPortChangesWhile(string what, double after)
    {
        // With a single place, a server that took the new port for another client would have to
        // turn it away as full.
        using var net = new TransportNet(settings: new TransportSettings { Protocol = 1, MaxClients = 1 });
        var router = new Router(net.Net);
        var client = net.Connect(through: router);
        net.Run(after);
        // Closes the old port, so the packet under way to it is lost and the client has to get on
        // from its new one.
        router.ChangePort();
        net.Run(5);
        Assert.True(client.Events.SequenceEqual(["connected"]), $"{what}: {string.Join(", ", client.Events)}");
        Assert.Equal(["connected"], net.AtServer);
    }

    [Fact]
    public void CopiesOfAClientsDatagramsFromElsewhereDoNotStopItFromMoving()
    {
        using var net = new TransportNet();
        using var stranger = net.Net.Open(5000);
        // The copy reaches the net before the original, so the server hears of each move from the
        // wrong address first.
        var router = new Router(net.Net) { Eavesdropper = stranger };
        var client = net.Connect(through: router);
        net.RunUntil(() => client.Transport.IsConnected, "a client to connect");
        for (var i = 0; i < 5; i++)
        {
            router.ChangePort();
            net.Server.Send(net.Connections[0], "state"u8);
            net.Run(1.5);
        }

        Assert.Equal(["connected", "state", "state", "state", "state", "state"], client.Events);
        var buffer = new byte[2000];
        var received = 0;
        // The stranger may be asked whether it is there, but must never get the client's data.
        for (; stranger.Receive(buffer, out var length, out _); received += length)
            Assert.NotEqual(PacketKind.Data, (PacketKind)buffer[0]);
        // It was asked at least once, yet received no more bytes than were sent in its name, so
        // the server does not multiply traffic towards an address it has not confirmed.
        Assert.InRange(received, 1, router.BytesCopied);
    }

    [Fact]
    public void AConnectionOnlyMovesToAnAddressThatAnswersAndReturnsToItsClient()
    {
        using var net = new TransportNet(new MemoryNet());
        var client = net.Join();
        using var stranger = net.Net.Open(5000);
        var datagram = new byte[KcpConnection.PingSize];
        // The stranger even knows the right session number. What it lacks is proof that it
        // receives at its address.
        BinaryPrimitives.WriteUInt64LittleEndian(datagram.AsSpan(1), net.Connections[0].Session);
        byte[] question = [];
        for (var i = 0; i < 100; i++)
        {
            datagram[0] = (byte)(i % 2 == 0 ? PacketKind.Ping : PacketKind.Pong);
            question = Ask(net, stranger, datagram);
            // There is an answer to each, but none longer than the datagram that caused it.
            Assert.InRange(question.Length, 1, datagram.Length);
            net.Server.Send(net.Connections[0], "state"u8);
        }

        net.Tick();
        // One "connected" and 100 times "state": during all those attempts the messages kept going
        // to the real client.
        Assert.Equal(101, client.Events.Count);

        // Returning the server's own question as a pong is the proof, so now the connection does
        // move.
        question[0] = (byte)PacketKind.Pong;
        Ask(net, stranger, question);
        Assert.Equal(stranger.LocalPort, net.Connections[0].Address.Port);
        net.Server.Send(net.Connections[0], "state"u8);
        net.Run(2);
        // The client goes on sending from its own port, which brings the connection back, and the
        // message that was sent after the move still reaches it.
        Assert.Equal(102, client.Events.Count);
    }

    /// <summary>Sends a datagram to the server and returns the first that comes back; empty for none.</summary>
    private static byte[] Ask(TransportNet net, IDatagrams socket, byte[] datagram)
    {
        var buffer = new byte[2000];
        // Throws away older answers, so that what is returned belongs to this datagram.
        while (socket.Receive(buffer, out _, out _))
        {
        }

        socket.Send(datagram, ServerAddress);
        net.Tick();
        return socket.Receive(buffer, out var length, out _) ? buffer[..length] : [];
    }

    /// <summary>Connects a client to the net through a port that can change. It has two, and receives from both.</summary>
    private sealed class Router(IDatagramNet net, bool reusesPorts = false) : IDatagramNet, IDatagrams
    {
        private IDatagrams _port = net.Open(0);
        private IDatagrams _other = net.Open(0);

        public int LocalPort => _port.LocalPort;

        /// <summary>Sends a copy of each datagram of the client, a little earlier than the router.</summary>
        public IDatagrams? Eavesdropper { get; init; }

        public int BytesCopied { get; private set; }

        /// <summary>
        /// Swaps the two ports. Unless they are reused, the former one is closed and replaced, and
        /// what is on its way there gets lost.
        /// </summary>
        public void ChangePort()
        {
            (_port, _other) = (_other, _port);
            if (reusesPorts)
                return;
            _other.Dispose();
            _other = net.Open(0);
        }

        /// <summary>
        /// The ports are open from the start, so the number asked for does not matter.
        /// </summary>
        public IDatagrams Open(int port, bool thisMachineOnly = false) => this;

        public Task<NetAddress[]> Find(string host, int port) => net.Find(host, port);

        /// <summary>
        /// The current port goes first; the other is only asked when that one is empty.
        /// </summary>
        public bool Receive(Span<byte> buffer, out int length, out NetAddress from) =>
            _port.Receive(buffer, out length, out from) || _other.Receive(buffer, out length, out from);

        public void Send(ReadOnlySpan<byte> datagram, in NetAddress to)
        {
            if (Eavesdropper != null)
            {
                // Goes out first, so that the server meets the copy before the original.
                Eavesdropper.Send(datagram, to);
                BytesCopied += datagram.Length;
            }

            _port.Send(datagram, to);
        }

        public void Dispose()
        {
            _port.Dispose();
            _other.Dispose();
        }
    }
}
