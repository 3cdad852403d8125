using System.Buffers.Binary;

namespace Engine.Network;

internal enum KcpCommand : byte
{
    Push = 81,
    Ack = 82,
    AskWindow = 83,
    TellWindow = 84,
}

/// <summary>What stands in front of a segment's data.</summary>
/// <param name="Fragment">How many fragments of the same message are still to come.</param>
/// <param name="Window">How many segments the sender of this one has room for.</param>
/// <param name="Time">When it was sent, in the sender's milliseconds. An ack returns that of its push.</param>
/// <param name="Number">The number of the push that this is, or acknowledges.</param>
/// <param name="Una">Everything below this number has arrived.</param>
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
