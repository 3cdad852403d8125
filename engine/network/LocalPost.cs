namespace Engine.Network;

/// <summary>
/// The way between the two halves of a host. It is bytes like any other, so that a host shows faults that only a
/// remote client would have; and what is sent while the post is read waits for the next time.
/// </summary>
internal sealed class LocalPost(Codecs codecs)
{
    private NetWriter _coming = new(codecs);
    private NetWriter _read = new(codecs);

    public void Add(ReadOnlySpan<byte> frames) => _coming.WriteBytes(frames);

    /// <summary>Sets apart what has come so far.</summary>
    public void Collect()
    {
        (_coming, _read) = (_read, _coming);
        _coming.Clear();
    }

    public ReadOnlySpan<byte> Collected => _read.Written;

    public void Clear()
    {
        _coming.Clear();
        _read.Clear();
    }
}
