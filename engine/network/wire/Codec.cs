namespace Engine.Network;

/// <summary>How values of one type travel.</summary>
internal abstract class Codec<T>
{
    public abstract void Write(NetWriter writer, T value);

    public abstract T Read(NetReader reader);

    /// <summary>Finds the codecs of its parts. By then it is listed itself, so a record may hold a list of its own kind.</summary>
    public virtual void FindParts(Codecs codecs) { }
}

internal sealed class GivenCodec<T>(Action<NetWriter, T> write, Func<NetReader, T> read) : Codec<T>
{
    public override void Write(NetWriter writer, T value) => write(writer, value);

    public override T Read(NetReader reader) => read(reader);
}
