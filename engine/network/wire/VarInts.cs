using System.Buffers.Binary;

namespace Engine.Network;

/// <summary>
/// Writes whole numbers with as few bytes as possible. Signed numbers are converted first (0, -1, 1, -2 … become 0, 1,
/// 2, 3 …), so that small negative numbers are short, too.
/// </summary>
internal static class VarInts
{
    public const int MostBytes = 9;

    public static ulong Fold(long value) => (ulong)((value << 1) ^ (value >> 63));

    public static long Unfold(ulong value) => (long)(value >> 1) ^ -(long)(value & 1);

    /// <summary>
    /// Writes a number at the start of the target, which has space for the longest one, and returns its number of
    /// bytes.
    /// </summary>
    public static int Write(Span<byte> target, ulong value)
    {
        switch (value)
        {
            case <= 240:
                target[0] = (byte)value;
                return 1;
            case <= 2_287:
                value -= 240;
                target[0] = (byte)(241 + (value >> 8));
                target[1] = (byte)value;
                return 2;
            case <= 67_823:
                target[0] = 249;
                BinaryPrimitives.WriteUInt16BigEndian(target[1..], (ushort)(value - 2_288));
                return 3;
        }

        var count = (71 - BitOperations.LeadingZeroCount(value)) / 8;
        target[0] = (byte)(247 + count);
        for (var i = 1; i <= count; i++, value >>= 8)
            target[i] = (byte)value;
        return 1 + count;
    }

    /// <summary>The number of bytes after the first one.</summary>
    public static int Following(byte first) => first switch
    {
        <= 240 => 0,
        <= 248 => 1,
        249 => 2,
        _ => first - 247,
    };

    public static ulong Read(byte first, ReadOnlySpan<byte> following)
    {
        switch (first)
        {
            case <= 240:
                return first;
            case <= 248:
                return 240 + 256 * (first - 241ul) + following[0];
            case 249:
                return 2_288ul + BinaryPrimitives.ReadUInt16BigEndian(following);
        }

        var value = 0ul;
        for (var i = following.Length - 1; i >= 0; i--)
            value = value << 8 | following[i];
        return value;
    }
}
