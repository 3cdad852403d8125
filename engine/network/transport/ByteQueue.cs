namespace Engine.Network;

/// <summary>
/// A queue of bytes, in which each byte is found by its position since the very first one. It uses a ring buffer that
/// grows as needed and releases its memory after a large load has been processed.
/// </summary>
internal sealed class ByteQueue
{
    private const int Smallest = 4 << 10;
    private const int KeptWhenEmpty = 256 << 10;

    private byte[] _ring = [];

    /// <summary>The position of the oldest stored byte.</summary>
    public long Start { get; private set; }

    /// <summary>The position of the next byte.</summary>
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
            // Each run ends at the end of the old buffer. The new one is at least twice as long, so a run never wraps
            // around in it.
            _ring.AsSpan(IndexOf(position), run).CopyTo(larger.AsSpan(index));
            position += run;
        }

        _ring = larger;
    }
}
