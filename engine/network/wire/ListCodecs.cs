/*
 * Sends arrays and lists as a count and then the elements, each through the codec of T that
 * FindParts must store first. Null and empty stay distinct, because WriteCount sends 0 for null
 * and otherwise the count plus 1.
 */
namespace Engine.Network;

internal sealed class ArrayCodec<T> : Codec<T[]?>
{
    private Codec<T> _element = null!;

    public override void FindParts(Codecs codecs) => _element = codecs.Of<T>();

    public override void Write(NetWriter writer, T[]? value)
    {
        writer.WriteCount(value?.Length);
        foreach (var element in value ?? [])
            _element.Write(writer, element);
    }

    public override T[]? Read(NetReader reader)
    {
        if (reader.ReadCount() is not { } count)
            return null;
        // ReadCount has already rejected a count above the number of unread bytes, so each element
        // must take at least one byte.
        var value = new T[count];
        for (var i = 0; i < count; i++)
            value[i] = _element.Read(reader);
        return value;
    }
}

internal sealed class ListCodec<T> : Codec<List<T>?>
{
    private Codec<T> _element = null!;

    public override void FindParts(Codecs codecs) => _element = codecs.Of<T>();

    public override void Write(NetWriter writer, List<T>? value)
    {
        writer.WriteCount(value?.Count);
        // For null, the comparison with a null count is false, so nothing follows the count.
        for (var i = 0; i < value?.Count; i++)
            _element.Write(writer, value[i]);
    }

    public override List<T>? Read(NetReader reader)
    {
        if (reader.ReadCount() is not { } count)
            return null;
        var value = new List<T>(count);
        for (var i = 0; i < count; i++)
            value.Add(_element.Read(reader));
        return value;
    }
}
