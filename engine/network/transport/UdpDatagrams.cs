using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;

namespace Engine.Network;

internal sealed class UdpDatagrams : IDatagrams
{
    /// <summary>
    /// The size of the system's buffer, for data that arrives while a client loads a scene. The system may grant less.
    /// </summary>
    private const int SystemBuffer = 4 << 20;

    private readonly Socket _socket;
    private readonly SocketAddress _from;
    private readonly SocketAddress _to;
    private readonly bool _v6;

    public UdpDatagrams(int port, bool thisMachineOnly)
    {
        _v6 = Socket.OSSupportsIPv6;
        var family = _v6 ? AddressFamily.InterNetworkV6 : AddressFamily.InterNetwork;
        _socket = new Socket(family, SocketType.Dgram, ProtocolType.Udp) { Blocking = false };
        try
        {
            if (_v6)
                _socket.DualMode = true;
            _socket.ReceiveBufferSize = SystemBuffer;
            _socket.SendBufferSize = SystemBuffer;
            // This loopback address is available with and without IPv6, and "localhost" leads to it in both cases.
            var address = !thisMachineOnly ? _v6 ? IPAddress.IPv6Any : IPAddress.Any : _v6 ? IPAddress.Loopback.MapToIPv6() : IPAddress.Loopback;
            _socket.Bind(new IPEndPoint(address, port));
        }
        catch (SocketException failure)
        {
            _socket.Dispose();
            throw new IOException($"UDP port {port} cannot be opened ({failure.SocketErrorCode}). Close the program that uses it, or choose another port.", failure);
        }

        LocalPort = ((IPEndPoint)_socket.LocalEndPoint!).Port;
        _from = new SocketAddress(family);
        _to = new SocketAddress(family);
    }

    public int LocalPort { get; }

    public bool Receive(Span<byte> buffer, out int length, out NetAddress from)
    {
        // An error can be queued before the next datagram. Reading removes it, so reading continues. But a socket with
        // nothing but errors must not block the loop.
        for (var errors = 0; errors < 64 && _socket.Poll(0, SelectMode.SelectRead); errors++)
        {
            try
            {
                length = _socket.ReceiveFrom(buffer, SocketFlags.None, _from);
                from = Read(_from);
                return true;
            }
            catch (SocketException)
            {
                // "Connection reset" means that a receiver has gone. Its connection ends because it is silent.
            }
        }

        length = 0;
        from = default;
        return false;
    }

    public void Send(ReadOnlySpan<byte> datagram, in NetAddress to)
    {
        Write(_to, to);
        try
        {
            _socket.SendTo(datagram, SocketFlags.None, _to);
        }
        catch (SocketException)
        {
            // The receiver is unreachable, or the system's buffer is full. The datagram counts as lost.
        }
    }

    public void Dispose() => _socket.Dispose();

    // The layout is the system's own: family (2 bytes), port (2), then for IPv4 the address (4), for IPv6 flow (4),
    // address (16) and scope (4).
    private NetAddress Read(SocketAddress address)
    {
        var bytes = address.Buffer.Span;
        var port = BinaryPrimitives.ReadUInt16BigEndian(bytes[2..]);
        return _v6
            ? new NetAddress(BinaryPrimitives.ReadUInt128BigEndian(bytes[8..]), port, BitConverter.ToUInt32(bytes[24..]))
            : new NetAddress(V4Prefix | BinaryPrimitives.ReadUInt32BigEndian(bytes[4..]), port);
    }

    private void Write(SocketAddress address, in NetAddress value)
    {
        var bytes = address.Buffer.Span;
        BinaryPrimitives.WriteUInt16BigEndian(bytes[2..], value.Port);
        if (!_v6)
        {
            BinaryPrimitives.WriteUInt32BigEndian(bytes[4..], (uint)value.Ip);
            return;
        }

        BinaryPrimitives.WriteUInt128BigEndian(bytes[8..], value.Ip);
        BitConverter.TryWriteBytes(bytes[24..], value.Scope);
    }

    private static UInt128 V4Prefix => (UInt128)0xFFFF << 32;
}
