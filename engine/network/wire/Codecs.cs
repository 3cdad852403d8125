using System.Runtime.CompilerServices;
using Engine.Network;

namespace Engine;

/// <summary>
/// The codecs for all types that are sent. Numbers, strings, vectors, time spans, arrays, lists, enumerations and
/// structures of these are supported from the beginning. Codecs for everything else, such as configurations, are added
/// once when the program starts.
/// </summary>
public sealed class Codecs
{
    private readonly SortedSet<string> _added = new(StringComparer.Ordinal);
    private object?[] _byNumber = new object?[256];

    public Codecs()
    {
        Set<byte>((writer, value) => writer.WriteByte(value), reader => reader.ReadByte());
        Set<bool>((writer, value) => writer.WriteBool(value), reader => reader.ReadBool());
        Set<ushort>((writer, value) => writer.WriteUShort(value), reader => reader.ReadUShort());
        Set<uint>((writer, value) => writer.WriteVarUInt(value), reader => reader.ReadVarUInt());
        Set<int>((writer, value) => writer.WriteVarInt(value), reader => reader.ReadVarInt());
        Set<ulong>((writer, value) => writer.WriteVarULong(value), reader => reader.ReadVarULong());
        Set<long>((writer, value) => writer.WriteVarLong(value), reader => reader.ReadVarLong());
        Set<float>((writer, value) => writer.WriteFloat(value), reader => reader.ReadFloat());
        Set<double>((writer, value) => writer.WriteDouble(value), reader => reader.ReadDouble());
        Set<string?>((writer, value) => writer.WriteString(value), reader => reader.ReadString());
        Set<Vector2>((writer, value) => writer.WriteVector2(value), reader => reader.ReadVector2());
        Set<Vector3>((writer, value) => writer.WriteVector3(value), reader => reader.ReadVector3());
        Set<Quaternion>((writer, value) => writer.WriteQuaternion(value), reader => reader.ReadQuaternion());
        Set<TimeSpan>((writer, value) => writer.WriteTimeSpan(value), reader => reader.ReadTimeSpan());
    }

    /// <summary>The types that were added, because they must be the same on both sides.</summary>
    internal IEnumerable<string> Added => _added;

    /// <summary>
    /// Whether a network has been started. Then no more codecs can be added, because each side has already told the other
    /// one which codecs it has.
    /// </summary>
    internal bool IsClosed { get; set; }

    /// <summary>Adds a codec. The reader has to read exactly the bytes that the writer writes.</summary>
    public void Add<T>(Action<NetWriter, T> write, Func<NetReader, T> read)
    {
        if (IsClosed)
            throw new InvalidOperationException($"The codec of {typeof(T)} was added too late. Add all codecs before the first start of a network.");
        if (Find(TypeNumber.Of<T>.Value) is not null)
            throw new InvalidOperationException($"{typeof(T)} has a codec already. Each type has one, added before the first use.");
        Set(write, read);
        _added.Add(typeof(T).ToString());
    }

    internal Codec<T> Of<T>()
    {
        // Only Set and Derive fill the slots, each with a codec of the right type.
        var known = Find(TypeNumber.Of<T>.Value);
        return known is null ? Derive<T>() : Unsafe.As<Codec<T>>(known);
    }

    private void Set<T>(Action<NetWriter, T> write, Func<NetReader, T> read) => Put(new GivenCodec<T>(write, read));

    private void Put<T>(Codec<T> codec)
    {
        var number = TypeNumber.Of<T>.Value;
        if (number >= _byNumber.Length)
            Array.Resize(ref _byNumber, Math.Max(number + 1, _byNumber.Length * 2));
        _byNumber[number] = codec;
    }

    private object? Find(int number) => number < _byNumber.Length ? _byNumber[number] : null;

    private Codec<T> Derive<T>()
    {
        var type = typeof(T);
        var kind = type.IsSZArray ? typeof(ArrayCodec<>).MakeGenericType(type.GetElementType()!)
            : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? typeof(ListCodec<>).MakeGenericType(type.GetGenericArguments())
            : type.IsEnum ? typeof(EnumCodec<,>).MakeGenericType(type, Enum.GetUnderlyingType(type))
            : type is { IsValueType: true, IsPrimitive: false } ? typeof(RecordCodec<>).MakeGenericType(type)
            : throw new InvalidOperationException($"{type} has no codec, so it can't be sent. Add one to world.Network.Codecs at the start.");
        var codec = (Codec<T>)Activator.CreateInstance(kind)!;
        Put(codec);
        try
        {
            codec.FindParts(this);
        }
        catch
        {
            _byNumber[TypeNumber.Of<T>.Value] = null;
            throw;
        }

        return codec;
    }

    /// <summary>
    /// Gives each type a number when it is first used, so that its codec is found by an index. The numbers have no
    /// meaning and never change, so all worlds share them.
    /// </summary>
    private static class TypeNumber
    {
        private static int _last = -1;

        public static class Of<T>
        {
            public static readonly int Value = Interlocked.Increment(ref _last);
        }
    }
}
