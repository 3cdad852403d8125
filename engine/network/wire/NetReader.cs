using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Text;
using Engine.Network;

namespace Engine;

/// <summary>
/// Reads values from the data of another machine. Missing or invalid data causes an exception before any memory is
/// allocated for it.
/// </summary>
public sealed class NetReader(Codecs codecs)
{
    private static readonly UTF8Encoding Utf8 = new(false, throwOnInvalidBytes: true);

    private byte[] _bytes = new byte[256];
    private int _length;
    private int _position;
    private int _end;

    /// <summary>The number of unread bytes in the current frame.</summary>
    public int BytesLeft => _end - _position;

    /// <summary>Whether the frame has been read completely. Later exceptions are then the fault of its handler.</summary>
    internal bool IsRead { get; private set; }

    /// <summary>Reads a value of any type that has a codec.</summary>
    public T Read<T>() => codecs.Of<T>().Read(this);

    public byte ReadByte() => Take(1)[0];

    public bool ReadBool() => Take(1)[0] switch
    {
        0 => false,
        1 => true,
        var other => throw new BadDataException($"{other} is neither true nor false."),
    };

    public ushort ReadUShort() => BinaryPrimitives.ReadUInt16LittleEndian(Take(2));

    public float ReadFloat() => BinaryPrimitives.ReadSingleLittleEndian(Take(4));

    public double ReadDouble() => BinaryPrimitives.ReadDoubleLittleEndian(Take(8));

    public uint ReadVarUInt() => (uint)ReadVarULong();

    public int ReadVarInt() => (int)VarInts.Unfold(ReadVarULong());

    public long ReadVarLong() => VarInts.Unfold(ReadVarULong());

    public ulong ReadVarULong()
    {
        var first = ReadByte();
        return VarInts.Read(first, Take(VarInts.Following(first)));
    }

    /// <summary>Always 4 bytes.</summary>
    public uint ReadFixedUInt() => BinaryPrimitives.ReadUInt32LittleEndian(Take(4));

    /// <summary>Always 8 bytes.</summary>
    public long ReadFixedLong() => BinaryPrimitives.ReadInt64LittleEndian(Take(8));

    public Vector2 ReadVector2() => ReadPlain<Vector2>();

    public Vector3 ReadVector3() => ReadPlain<Vector3>();

    public Quaternion ReadQuaternion() => ReadPlain<Quaternion>();

    public TimeSpan ReadTimeSpan() => new(ReadFixedLong());

    public string? ReadString()
    {
        var header = ReadUShort();
        return header == 0 ? null : Utf8.GetString(Take(header - 1));
    }

    /// <summary>
    /// Reads the number of elements that follow; null if the array or list is null. Each element has at least one byte.
    /// </summary>
    public int? ReadCount()
    {
        var header = ReadVarULong();
        if (header == 0)
            return null;
        // If a record contains a list of its own type, the sender determines how deep the recursion is.
        if (!RuntimeHelpers.TryEnsureSufficientExecutionStack())
            throw new BadDataException("Lists are nested too deeply.");
        if (header - 1 > (ulong)Math.Min(BytesLeft, NetWriter.MostElements))
            throw new BadDataException($"{header - 1} elements are announced, but {BytesLeft} bytes are left.");
        return (int)(header - 1);
    }

    /// <summary>The unread bytes of the current frame, to store them.</summary>
    internal ReadOnlySpan<byte> RestOfFrame => _bytes.AsSpan(_position, BytesLeft);

    /// <summary>The position in the message. Setting it returns to that position.</summary>
    internal Mark Position
    {
        get => new(_position, _end);
        set
        {
            (_position, _end) = (value.Position, value.End);
            IsRead = false;
        }
    }

    /// <summary>Copies a message, so that it can be read while others arrive. Its frames are read one by one.</summary>
    internal void Load(ReadOnlySpan<byte> message)
    {
        if (_bytes.Length < message.Length)
            _bytes = new byte[Math.Max(message.Length, _bytes.Length * 2)];
        message.CopyTo(_bytes);
        _length = message.Length;
        _position = _end = 0;
    }

    /// <summary>Moves to the next frame and ignores the rest of the current one.</summary>
    internal bool NextFrame(int largest, out ushort identifier)
    {
        _position = _end;
        _end = _length;
        identifier = 0;
        IsRead = false;
        if (_position == _end)
            return false;
        var size = ReadVarULong();
        if (size > (ulong)Math.Min(BytesLeft, largest))
            throw new BadDataException($"A frame of {size} bytes is announced; {BytesLeft} are left, and the largest has {largest}.");

        _end = _position + (int)size;
        identifier = ReadUShort();
        return true;
    }

    /// <summary>
    /// Limits reading to a part of the frame. Returns the position after it, from which reading continues whatever
    /// happens in the part.
    /// </summary>
    internal Mark BeginPart()
    {
        var size = ReadVarULong();
        if (size > (ulong)BytesLeft)
            throw new BadDataException($"A part of {size} bytes is announced, but {BytesLeft} are left.");
        var rest = new Mark(_position + (int)size, _end);
        _end = rest.Position;
        return rest;
    }

    /// <summary>Ends reading a frame. Throws an exception if there are unread bytes.</summary>
    internal void Finish()
    {
        if (BytesLeft > 0)
            throw new BadDataException($"{BytesLeft} bytes are left over.");
        IsRead = true;
    }

    private T ReadPlain<T>() where T : unmanaged => Unsafe.ReadUnaligned<T>(in Take(Unsafe.SizeOf<T>())[0]);

    private ReadOnlySpan<byte> Take(int count)
    {
        if (BytesLeft < count)
            throw new BadDataException($"{count} more bytes are needed, but {BytesLeft} are left.");
        var taken = _bytes.AsSpan(_position, count);
        _position += count;
        return taken;
    }

    internal readonly record struct Mark(int Position, int End);
}
