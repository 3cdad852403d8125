namespace Engine.Network;

/// <summary>
/// Bytes in the order of their writing, found again by their position since the very first one. They lie in a ring
/// that grows with what is kept, and gives its memory back once a large load has drained.
/// </summary>
internal sealed class ByteQueue
{
    private const int Smallest = 4 << 10;
    private const int KeptWhenEmpty = 256 << 10;

    private byte[] _ring = [];

    /// <summary>The position of the oldest byte that is kept.</summary>
    public long Start { get; private set; }

    /// <summary>The position that the next byte will have.</summary>
    public long End { get; private set; }

    public void Append(ReadOnlySpan<byte> bytes)
    {
        if (End - Start + bytes.Length > _ring.Length)
            Grow((int)(End - Start) + bytes.Length);
        var first = Math.Min(bytes.Length, _ring.Length - IndexOf(End));
        bytes[..first].CopyTo(_ring.AsSpan(IndexOf(End)));
        bytes[first..].CopyTo(_ring);
        End += bytes.Length;
    }

    public void CopyTo(long position, Span<byte> target)
    {
        var first = Math.Min(target.Length, _ring.Length - IndexOf(position));
        _ring.AsSpan(IndexOf(position), first).CopyTo(target);
        _ring.AsSpan(0, target.Length - first).CopyTo(target[first..]);
    }

    public void FreeBefore(long position)
    {
        Start = position;
        if (Start == End && _ring.Length > KeptWhenEmpty)
            _ring = [];
    }

    // The length is always a power of two.
    private int IndexOf(long position) => (int)position & (_ring.Length - 1);

    private void Grow(int needed)
    {
        var larger = new byte[Math.Max(Smallest, BitOperations.RoundUpToPowerOf2((uint)needed))];
        for (var position = Start; position < End;)
        {
            var run = (int)Math.Min(End - position, _ring.Length - IndexOf(position));
            var index = (int)position & (larger.Length - 1);
            // A run ends where the old ring does; the new one, twice as long or more, never ends inside it.
            _ring.AsSpan(IndexOf(position), run).CopyTo(larger.AsSpan(index));
            position += run;
        }

        _ring = larger;
    }
}
