namespace Engine.Network;

/// <summary>
/// Carries frames between the two halves of a host. They travel as bytes, as to a remote client, so that a host shows
/// the same faults. What is sent while the frames are read waits for the next time.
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
