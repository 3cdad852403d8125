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
        net.Server.Send(net.Connections[0], "welcome"u8);
        net.Run(2);
        Assert.Equal(["connected", "hello", "there"], net.AtServer);
        Assert.Equal(["connected", "welcome"], client.Events);
        Assert.InRange(client.Transport.RoundTrip, 0.06f, 0.1f);

        client.Send("bye");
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
        using var net = new TransportNet(settings: new TransportSettings { Protocol = 1, MaxClients = 1 });
        net.Join();
        var client = net.Connect(new TransportSettings { Protocol = protocol }, host, port);
        net.Run(11);
        Assert.True(client.Events.SequenceEqual([$"ended: {reason}"]), $"{why}: {string.Join(", ", client.Events)}");
        Assert.Equal(["connected"], net.AtServer);
    }

    [Fact]
    public void ALongLoadIsNoSilenceButSilenceIs()
    {
        using var net = new TransportNet();
        var client = net.Join();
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
        Assert.InRange(client.Transport.RoundTrip, 0.06f, 0.1f);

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
        for (var i = 0; i < 20; i++)
            net.Server.Send(net.Connections[0], new byte[5000]);
        net.Server.Send(net.Connections[0], "the reason"u8);
        net.Server.Disconnect(net.Connections[0]);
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
        for (var i = 0; i < 100; i++)
            net.Server.Send(net.Connections[0], new byte[50_000]);
        net.Run(0.2);
        Assert.Equal(["connected", "connected", "ended: TooSlow"], net.AtServer);
        Assert.Equal("ended: TooSlow", slow.Events[^1]);
        Assert.True(other.Transport.IsConnected);
    }

    [Fact]
    public void OnlyTheOwnerOfAnAddressCanOpenAConnectionFromIt()
    {
        using var net = new TransportNet(new MemoryNet());
        using var honest = net.Net.Open(5000);
        using var stranger = net.Net.Open(6000);

        var hello = new byte[Handshake.HelloSize];
        Handshake.Write(hello, PacketKind.Hello, first: 1, second: 77);
        var cookie = Ask(net, honest, hello);
        Assert.Equal(Handshake.CookieSize, cookie.Length);

        var open = new byte[Handshake.OpenSize];
        Handshake.Write(open, PacketKind.Open, 1, 77, Handshake.Number(cookie, 1));
        Assert.Empty(Ask(net, stranger, open));
        Assert.Empty(net.AtServer);

        var ping = Ask(net, honest, open);
        Assert.Equal((byte)PacketKind.Ping, ping[0]);
        Assert.Equal(["connected"], net.AtServer);
        Assert.Equal((byte)PacketKind.Ping, Ask(net, honest, open)[0]);

        // A session only counts from its own address, and only with the right number.
        var close = new byte[KcpConnection.DataHeaderSize + 1];
        ping.AsSpan(0, KcpConnection.DataHeaderSize).CopyTo(close);
        close[0] = (byte)PacketKind.Close;
        Assert.Empty(Ask(net, stranger, close));
        close[1]++;
        Assert.Empty(Ask(net, honest, close));
        Assert.Equal(["connected"], net.AtServer);

        close[1]--;
        Ask(net, honest, close);
        Assert.Equal(["connected", "ended: Left"], net.AtServer);
        Assert.Empty(Ask(net, honest, open));
        Assert.Equal(2, net.AtServer.Count);
    }

    [Fact]
    public void ANewConnectionFromTheSameAddressEndsTheOldOne()
    {
        using var net = new TransportNet(new MemoryNet());
        using var socket = net.Net.Open(5000);
        for (var nonce = 1ul; nonce <= 2; nonce++)
        {
            var hello = new byte[Handshake.HelloSize];
            Handshake.Write(hello, PacketKind.Hello, 1, nonce);
            var open = new byte[Handshake.OpenSize];
            Handshake.Write(open, PacketKind.Open, 1, nonce, Handshake.Number(Ask(net, socket, hello), 1));
            Ask(net, socket, open);
        }

        net.Tick();
        Assert.Equal(["connected", "ended: Replaced", "connected"], net.AtServer);
    }

    [Fact]
    public void AClientWhoseRouterGivesItAnotherPortStaysConnected()
    {
        using var net = new TransportNet();
        var router = new Router(net.Net);
        var client = net.Connect(through: router);
        net.RunUntil(() => client.Transport.IsConnected, "a client to connect");
        for (var i = 0; i < 3; i++)
        {
            router.ChangePort();
            client.Send("hello");
            net.Server.Send(net.Connections[0], "welcome"u8);
            net.Run(12);
        }

        Assert.Equal(["connected", "hello", "hello", "hello"], net.AtServer);
        Assert.Equal(["connected", "welcome", "welcome", "welcome"], client.Events);
        Assert.Equal(router.LocalPort, net.Connections[0].Address.Port);
    }

    [Fact]
    public void AConnectionOnlyMovesToAnAddressThatAnswers()
    {
        using var net = new TransportNet();
        var client = net.Join();
        using var victim = net.Net.Open(5000);
        var forged = new byte[KcpConnection.DataHeaderSize + sizeof(uint)];
        BinaryPrimitives.WriteUInt64LittleEndian(forged.AsSpan(1), net.Connections[0].Session);
        for (var i = 0; i < 100; i++)
        {
            forged[0] = (byte)(i % 2 == 0 ? PacketKind.Ping : PacketKind.Pong);
            Assert.InRange(Ask(net, victim, forged).Length, 0, forged.Length);
            net.Server.Send(net.Connections[0], "state"u8);
        }

        net.Run(1);
        Assert.Equal(101, client.Events.Count);
    }

    /// <summary>Sends a datagram to the server and returns the first that comes back; empty for none.</summary>
    private static byte[] Ask(TransportNet net, IDatagrams socket, byte[] datagram)
    {
        var buffer = new byte[2000];
        while (socket.Receive(buffer, out _, out _))
        {
        }

        socket.Send(datagram, ServerAddress);
        net.Tick();
        return socket.Receive(buffer, out var length, out _) ? buffer[..length] : [];
    }

    /// <summary>Stands between a client and the net.</summary>
    private sealed class Router(IDatagramNet net) : IDatagramNet, IDatagrams
    {
        private IDatagrams _port = net.Open(0);

        public int LocalPort => _port.LocalPort;

        public void ChangePort()
        {
            _port.Dispose();
            _port = net.Open(0);
        }

        public IDatagrams Open(int port, bool thisMachineOnly = false) => this;

        public Task<NetAddress[]> Find(string host, int port) => net.Find(host, port);

        public bool Receive(Span<byte> buffer, out int length, out NetAddress from) => _port.Receive(buffer, out length, out from);

        public void Send(ReadOnlySpan<byte> datagram, in NetAddress to) => _port.Send(datagram, to);

        public void Dispose() => _port.Dispose();
    }
}
