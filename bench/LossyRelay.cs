/*
 * Stands between one client and one server: the client sends to Port, and the server sees the
 * relay's second socket as its client. One thread takes datagrams from both sockets, drops some,
 * queues the others with a due time and sends them on when it has come. The delay applies to each
 * direction, so 50 ms adds 100 ms to a round trip. The thread starts in the constructor and runs
 * until Dispose.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;

namespace Bench;

/// <summary>
/// Passes datagrams between a client and a server on this machine as a bad connection would: with a delay and with
/// losses.
/// </summary>
public sealed class LossyRelay : IDisposable
{
    private readonly Socket _toClient = Open();
    private readonly Socket _toServer = Open();
    private readonly IPEndPoint _server;
    private readonly TimeSpan _delay;
    private readonly double _loss;
    private readonly Random _random = new(1);
    /// <summary>
    /// The delay is the same for all, so the entries are in order of their due time and looking at
    /// the first is enough.
    /// </summary>
    private readonly Queue<(byte[] Data, long Due, bool ToServer)> _onTheWay = new();
    private readonly byte[] _buffer = new byte[ushort.MaxValue];
    private readonly Thread _thread;
    private SocketAddress? _client;
    /// <summary>
    /// Set by the thread that disposes and read by the relay's own, hence volatile.
    /// </summary>
    private volatile bool _stops;

    public LossyRelay(int serverPort, TimeSpan delay, double loss)
    {
        _server = new IPEndPoint(IPAddress.Loopback, serverPort);
        _delay = delay;
        _loss = loss;
        _thread = new Thread(Run) { Priority = ThreadPriority.AboveNormal };
        _thread.Start();
    }

    public int Port => ((IPEndPoint)_toClient.LocalEndPoint!).Port;

    /// <summary>All bytes sent by both sides, including lost ones.</summary>
    public long BytesSeen { get; private set; }

    public void Dispose()
    {
        _stops = true;
        // The thread still uses the sockets until it has ended, so they are closed only
        // afterwards.
        _thread.Join();
        _toClient.Dispose();
        _toServer.Dispose();
    }

    private static Socket Open()
    {
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp) { ReceiveBufferSize = 4 << 20 };
        socket.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        return socket;
    }

    private void Run()
    {
        var server = _server.Serialize();
        while (!_stops)
        {
            Take(_toClient, true);
            Take(_toServer, false);
            while (_onTheWay.TryPeek(out var next) && next.Due <= Stopwatch.GetTimestamp())
            {
                _onTheWay.Dequeue();
                if (next.ToServer)
                    _toServer.SendTo(next.Data, SocketFlags.None, server);
                else if (_client != null)
                    _toClient.SendTo(next.Data, SocketFlags.None, _client);
            }

            // Waits up to 500 microseconds for the client instead of spinning; data from the
            // server or a due datagram may wait that long.
            _toClient.Poll(500, SelectMode.SelectRead);
        }
    }

    private void Take(Socket from, bool toServer)
    {
        while (from.Available > 0)
        {
            // A new object for each datagram, because _client may keep it as the address for
            // replies.
            var sender = new SocketAddress(AddressFamily.InterNetwork);
            var length = from.ReceiveFrom(_buffer, SocketFlags.None, sender);
            if (toServer)
                _client = sender;
            BytesSeen += length;
            // A loss of 0 passes everything and 1 nothing. The data is copied since the buffer is
            // used again, and the delay is converted from 100 ns units to those of the stopwatch.
            if (_random.NextDouble() >= _loss)
                _onTheWay.Enqueue((_buffer.AsSpan(0, length).ToArray(), Stopwatch.GetTimestamp() + _delay.Ticks * Stopwatch.Frequency / TimeSpan.TicksPerSecond, toServer));
        }
    }
}
