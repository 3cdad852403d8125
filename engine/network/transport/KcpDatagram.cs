namespace Engine.Network;

/// <summary>A datagram that is being filled with segments. Each of them also tells what has arrived here.</summary>
/// <param name="window">The number of segments that can be received here.</param>
/// <param name="una">All segments before this number have arrived.</param>
internal ref struct KcpDatagram(Span<byte> space, uint conversation, ushort window, uint una)
{
    private readonly Span<byte> _space = space;

    public int Length { get; private set; }

    /// <summary>Whether there is space for another segment with this number of bytes.</summary>
    public readonly bool Fits(int bytes = 0) => Length + KcpSegment.HeaderSize + bytes <= _space.Length;

    /// <summary>Adds a segment and returns the space for its bytes.</summary>
    public Span<byte> Add(KcpCommand command, uint number = 0, uint time = 0, byte fragment = 0, int bytes = 0)
    {
        new KcpSegment(conversation, command, fragment, window, time, number, una, bytes).Write(_space[Length..]);
        Length += KcpSegment.HeaderSize + bytes;
        return _space[(Length - bytes)..Length];
    }
}
