using System.Net;
using System.Net.Sockets;

namespace Engine;

/// <summary>
/// A net in memory whose time moves only by <see cref="Advance"/>, with the faults of a real one: the same seed and
/// the same calls make the same faults.
/// </summary>
public sealed class MemoryNet(int seed = 0) : IDatagramNet
{
    private const int LargestDatagram = 2048;

    /// <summary>What IP and UDP put in front of each datagram.</summary>
    private const int HeaderSize = 28;

    private readonly Random _random = new(seed);
    private readonly Dictionary<ushort, Endpoint> _endpoints = [];
    private readonly Dictionary<(ushort From, ushort To), double> _busyUntil = [];
    private readonly Stack<byte[]> _free = new();
    private double _now;
    private long _sent;
    private ushort _lastPort = 49151;

    /// <summary>Seconds from sending to arrival.</summary>
    public double Delay { get; set; }

    /// <summary>Seconds more, each way, to and from whoever opens a port from now on: some live farther away than others.</summary>
    public double DelayOfNext { get; set; }

    /// <summary>Up to so many seconds more, drawn for each datagram: what is sent later may overtake.</summary>
    public double Jitter { get; set; }

    /// <summary>The share of datagrams that never arrive.</summary>
    public double Loss { get; set; }

    /// <summary>The share of datagrams that arrive twice.</summary>
    public double Doubling { get; set; }

    /// <summary>What the way from one port to another carries in a second; the rest queues in front of it.</summary>
    public double BytesPerSecond { get; set; } = double.PositiveInfinity;

    /// <summary>The seconds that a datagram may queue. What would wait longer is lost.</summary>
    public double LongestQueue { get; set; } = double.PositiveInfinity;

    public void Advance(double seconds) => _now += seconds;

    /// <summary>The bytes that have left a port since it was opened, with what IP and UDP add.</summary>
    public long SentFrom(int port) => _endpoints.GetValueOrDefault((ushort)port)?.Sent ?? 0;

    /// <remarks>Every machine of this net is the same one.</remarks>
    public IDatagrams Open(int port, bool thisMachineOnly = false)
    {
        while (port == 0)
        {
            _lastPort = _lastPort == ushort.MaxValue ? (ushort)49152 : (ushort)(_lastPort + 1);
            port = _endpoints.ContainsKey(_lastPort) ? 0 : _lastPort;
        }

        var endpoint = new Endpoint(this, (ushort)port);
        return _endpoints.TryAdd((ushort)port, endpoint) ? endpoint : throw new IOException($"Port {port} of this net is taken.");
    }

    /// <summary>Names other than "localhost" are unknown.</summary>
    public Task<NetAddress[]> Find(string host, int port) => host == "localhost" || IPAddress.TryParse(host, out _)
        ? Task.FromResult<NetAddress[]>([new NetAddress(NetAddress.Loopback, (ushort)port)])
        : Task.FromException<NetAddress[]>(new SocketException((int)SocketError.HostNotFound));

    private void Send(ReadOnlySpan<byte> datagram, Endpoint sender, ushort to)
    {
        var from = (ushort)sender.LocalPort;
        if (!_endpoints.TryGetValue(to, out var target))
            return;
        for (var copies = _random.NextDouble() < Doubling ? 2 : 1; copies > 0; copies--)
        {
            if (!Carry(datagram.Length, from, to, out var leaves) || _random.NextDouble() < Loss)
                continue;
            var data = _free.Count > 0 ? _free.Pop() : new byte[LargestDatagram];
            datagram.CopyTo(data);
            var arrival = leaves + Delay + target.Delay + sender.Delay + Jitter * _random.NextDouble();
            target.Arriving.Enqueue(new Datagram(data, datagram.Length, from), (arrival, _sent++));
        }
    }

    /// <summary>False when the queue is full.</summary>
    private bool Carry(int length, ushort from, ushort to, out double leaves)
    {
        leaves = _now;
        if (double.IsInfinity(BytesPerSecond))
            return true;
        var start = Math.Max(_busyUntil.GetValueOrDefault((from, to)), _now);
        if (start - _now > LongestQueue)
            return false;
        _busyUntil[(from, to)] = leaves = start + (length + HeaderSize) / BytesPerSecond;
        return true;
    }

    private readonly record struct Datagram(byte[] Data, int Length, ushort From);

    private sealed class Endpoint(MemoryNet net, ushort port) : IDatagrams
    {
        public readonly PriorityQueue<Datagram, (double Time, long Number)> Arriving = new();

        public long Sent { get; private set; }

        public double Delay { get; } = net.DelayOfNext;

        public int LocalPort => port;

        public bool Receive(Span<byte> buffer, out int length, out NetAddress from)
        {
            length = 0;
            from = default;
            // The sum of many ticks is not exact: what is due by a hair counts as due.
            if (!Arriving.TryPeek(out var next, out var due) || due.Time > net._now + 1e-9)
                return false;
            Arriving.Dequeue();
            length = Math.Min(next.Length, buffer.Length);
            next.Data.AsSpan(0, length).CopyTo(buffer);
            net._free.Push(next.Data);
            from = new NetAddress(NetAddress.Loopback, next.From);
            return true;
        }

        public void Send(ReadOnlySpan<byte> datagram, in NetAddress to)
        {
            Sent += datagram.Length + HeaderSize;
            net.Send(datagram, this, to.Port);
        }

        public void Dispose()
        {
            if (net._endpoints.GetValueOrDefault(port) == this)
                net._endpoints.Remove(port);
        }
    }
}
