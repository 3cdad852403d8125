using System.Buffers.Binary;
using System.Net;

namespace Engine;

/// <summary>
/// The address of a datagram's sender or receiver. IPv4 addresses are stored as IPv6, so that each machine has a single
/// address.
/// </summary>
public readonly record struct NetAddress(UInt128 Ip, ushort Port, uint Scope = 0)
{
    public static readonly UInt128 Loopback = 1;

    public static NetAddress From(IPAddress address, int port)
    {
        Span<byte> bytes = stackalloc byte[16];
        var scope = address.IsIPv6LinkLocal ? (uint)address.ScopeId : 0;
        address.MapToIPv6().TryWriteBytes(bytes, out _);
        return new NetAddress(BinaryPrimitives.ReadUInt128BigEndian(bytes), checked((ushort)port), scope);
    }

    public override string ToString()
    {
        Span<byte> bytes = stackalloc byte[16];
        BinaryPrimitives.WriteUInt128BigEndian(bytes, Ip);
        var address = new IPAddress(bytes, Scope);
        return new IPEndPoint(address.IsIPv4MappedToIPv6 ? address.MapToIPv4() : address, Port).ToString();
    }
}
