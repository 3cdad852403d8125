using System.Buffers.Binary;

namespace Engine.Network;

/// <summary>The datagrams before a connection exists, with a type and up to four numbers.</summary>
internal static class Handshake
{
    /// <summary>
    /// A hello is padded to this size, so that no reply is longer than it. Otherwise, servers could be abused to flood
    /// other machines.
    /// </summary>
    public const int HelloSize = 64;

    public const int OpenSize = 33;
    public const int CookieSize = 17;
    public const int RefusedSize = 10;

    public static void Write(Span<byte> datagram, PacketKind kind, ulong first, ulong second = 0, ulong third = 0, ulong fourth = 0)
    {
        datagram.Clear();
        datagram[0] = (byte)kind;
        Span<byte> numbers = stackalloc byte[4 * sizeof(ulong)];
        BinaryPrimitives.WriteUInt64LittleEndian(numbers, first);
        BinaryPrimitives.WriteUInt64LittleEndian(numbers[8..], second);
        BinaryPrimitives.WriteUInt64LittleEndian(numbers[16..], third);
        BinaryPrimitives.WriteUInt64LittleEndian(numbers[24..], fourth);
        numbers[..Math.Min(numbers.Length, datagram.Length - 1)].CopyTo(datagram[1..]);
    }

    public static ulong Number(ReadOnlySpan<byte> datagram, int index) =>
        BinaryPrimitives.ReadUInt64LittleEndian(datagram[(1 + index * sizeof(ulong))..]);
}
