using System.Buffers.Binary;

namespace Engine.Network;

internal enum KcpCommand : byte
{
    Push = 81,
    Ack = 82,
    AskWindow = 83,
    TellWindow = 84,
}

/// <summary>The header of a segment.</summary>
/// <param name="Fragment">The number of remaining fragments of the same message.</param>
/// <param name="Window">The number of segments that the sender of this one can receive.</param>
/// <param name="Time">The time of sending, in milliseconds of the sender's clock. An ack returns that of its push.</param>
/// <param name="Number">The number of this push, or of the push that this ack is for.</param>
/// <param name="Una">All segments before this number have arrived.</param>
internal readonly record struct KcpSegment(
    uint Conversation, KcpCommand Command, byte Fragment, ushort Window, uint Time, uint Number, uint Una, int Length)
{
    public const int HeaderSize = 24;

    public static KcpSegment Read(ReadOnlySpan<byte> from) => new(
        BinaryPrimitives.ReadUInt32LittleEndian(from),
        (KcpCommand)from[4],
        from[5],
        BinaryPrimitives.ReadUInt16LittleEndian(from[6..]),
        BinaryPrimitives.ReadUInt32LittleEndian(from[8..]),
        BinaryPrimitives.ReadUInt32LittleEndian(from[12..]),
        BinaryPrimitives.ReadUInt32LittleEndian(from[16..]),
        BinaryPrimitives.ReadInt32LittleEndian(from[20..]));

    public void Write(Span<byte> to)
    {
        BinaryPrimitives.WriteUInt32LittleEndian(to, Conversation);
        to[4] = (byte)Command;
        to[5] = Fragment;
        BinaryPrimitives.WriteUInt16LittleEndian(to[6..], Window);
        BinaryPrimitives.WriteUInt32LittleEndian(to[8..], Time);
        BinaryPrimitives.WriteUInt32LittleEndian(to[12..], Number);
        BinaryPrimitives.WriteUInt32LittleEndian(to[16..], Una);
        BinaryPrimitives.WriteInt32LittleEndian(to[20..], Length);
    }
}
