using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Text;
using Engine.Network;

namespace Engine;

/// <summary>Appends values to a buffer that grows. If writing a value fails, the buffer stays as it was.</summary>
public sealed class NetWriter(Codecs codecs)
{
    public const int LongestText = 65_534;
    public const int MostElements = 16_777_216;

    /// <summary>The space before a frame for its length, which is only known at the end.</summary>
    private const int LengthRoom = 5;

    private static readonly UTF8Encoding Utf8 = new(false, throwOnInvalidBytes: true);

    private byte[] _bytes = new byte[256];

    public int Length { get; private set; }

    public ReadOnlySpan<byte> Written => _bytes.AsSpan(0, Length);

    public void Clear() => Length = 0;

    /// <summary>Writes a value of any type that has a codec.</summary>
    public void Write<T>(T value) => codecs.Of<T>().Write(this, value);

    public void WriteByte(byte value) => Take(1)[0] = value;

    public void WriteBool(bool value) => Take(1)[0] = value ? (byte)1 : (byte)0;

    public void WriteUShort(ushort value) => BinaryPrimitives.WriteUInt16LittleEndian(Take(2), value);

    public void WriteFloat(float value) => BinaryPrimitives.WriteSingleLittleEndian(Take(4), value);

    public void WriteDouble(double value) => BinaryPrimitives.WriteDoubleLittleEndian(Take(8), value);

    public void WriteVarUInt(uint value) => WriteVarULong(value);

    public void WriteVarInt(int value) => WriteVarULong(VarInts.Fold(value));

    public void WriteVarLong(long value) => WriteVarULong(VarInts.Fold(value));

    public void WriteVarULong(ulong value)
    {
        var taken = VarInts.Write(Take(VarInts.MostBytes), value);
        Length -= VarInts.MostBytes - taken;
    }

    /// <summary>Always 4 bytes.</summary>
    public void WriteFixedUInt(uint value) => BinaryPrimitives.WriteUInt32LittleEndian(Take(4), value);

    /// <summary>Always 8 bytes.</summary>
    public void WriteFixedLong(long value) => BinaryPrimitives.WriteInt64LittleEndian(Take(8), value);

    public void WriteVector2(Vector2 value) => WritePlain(value);

    public void WriteVector3(Vector3 value) => WritePlain(value);

    public void WriteQuaternion(Quaternion value) => WritePlain(value);

    public void WriteTimeSpan(TimeSpan value) => WriteFixedLong(value.Ticks);

    public void WriteString(string? value)
    {
        if (value is null)
        {
            WriteUShort(0);
            return;
        }

        var count = Utf8.GetByteCount(value);
        if (count > LongestText)
            throw new ArgumentException($"A text of {count} bytes can't be sent; the longest has {LongestText}.", nameof(value));
        WriteUShort((ushort)(count + 1));
        Utf8.GetBytes(value, Take(count));
    }

    /// <summary>Writes the number of elements of an array or list, or null, before its elements.</summary>
    public void WriteCount(int? count)
    {
        if (count > MostElements)
            throw new ArgumentException($"{count} elements can't be sent; the most are {MostElements}.", nameof(count));
        WriteVarUInt(count is { } some ? (uint)some + 1 : 0);
    }

    public void WriteBytes(ReadOnlySpan<byte> bytes) => bytes.CopyTo(Take(bytes.Length));

    /// <summary>Clears the buffer and begins a frame. Write its content next.</summary>
    internal void BeginFrame(ushort identifier)
    {
        BeginPart();
        WriteUShort(identifier);
    }

    /// <summary>Clears the buffer and begins data with a length but without an identifier. End it like a frame.</summary>
    internal void BeginPart() => Length = LengthRoom;

    /// <summary>Ends the frame and returns it with its length. It is valid until the next write.</summary>
    internal ReadOnlySpan<byte> EndFrame(int largest)
    {
        var size = Length - LengthRoom;
        if (size > largest)
            throw new InvalidOperationException($"A frame of {size} bytes can't be sent; the largest in this direction has {largest}.");
        Span<byte> head = stackalloc byte[VarInts.MostBytes];
        head = head[..VarInts.Write(head, (uint)size)];
        head.CopyTo(_bytes.AsSpan(LengthRoom - head.Length));
        return _bytes.AsSpan(LengthRoom - head.Length, head.Length + size);
    }

    private void WritePlain<T>(T value) where T : unmanaged => Unsafe.WriteUnaligned(ref Take(Unsafe.SizeOf<T>())[0], value);

    private Span<byte> Take(int count)
    {
        var at = Length;
        if (_bytes.Length - at < count)
            Array.Resize(ref _bytes, Math.Max(_bytes.Length * 2, at + count));
        Length = at + count;
        return _bytes.AsSpan(at, count);
    }
}
