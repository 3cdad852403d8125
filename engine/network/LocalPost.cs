namespace Engine.Network;

/// <summary>
/// Transfers frames between the server and the client of a host. They are serialised as for a remote client, so errors
/// also appear on a host. Frames sent while others are being read wait for the next time.
/// </summary>
internal sealed class LocalPost(Codecs codecs)
{
    private NetWriter _coming = new(codecs);
    private NetWriter _read = new(codecs);

    public void Add(ReadOnlySpan<byte> frames) => _coming.WriteBytes(frames);

    /// <summary>Makes everything sent so far available for reading.</summary>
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
