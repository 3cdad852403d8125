namespace Engine.Network;

/// <summary>Writes and reads values of one type.</summary>
internal abstract class Codec<T>
{
    public abstract void Write(NetWriter writer, T value);

    public abstract T Read(NetReader reader);

    /// <summary>
    /// Finds the codecs for the parts of the type. This is called after the codec itself has been registered, so a
    /// record can contain a list of its own type.
    /// </summary>
    public virtual void FindParts(Codecs codecs) { }
}

internal sealed class GivenCodec<T>(Action<NetWriter, T> write, Func<NetReader, T> read) : Codec<T>
{
    public override void Write(NetWriter writer, T value) => write(writer, value);

    public override T Read(NetReader reader) => read(reader);
}
