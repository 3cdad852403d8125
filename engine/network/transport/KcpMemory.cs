namespace Engine.Network;

/// <summary>The buffers that all connections of one transport share, so that a tick allocates nothing.</summary>
internal sealed class KcpMemory
{
    private readonly Stack<byte[]> _segments = new();
    private byte[] _message = [];

    /// <summary>Where a datagram is put together before it leaves.</summary>
    public byte[] Datagram { get; } = new byte[KcpConnection.LargestDatagram];

    public byte[] RentSegment() => _segments.Count > 0 ? _segments.Pop() : new byte[KcpConversation.LargestSegment];

    public void Return(byte[] segment) => _segments.Push(segment);

    /// <summary>Where the fragments of a message come together. There is one: its content lasts until the next call.</summary>
    public byte[] RentMessage(int length)
    {
        if (_message.Length < length)
            _message = new byte[length];
        return _message;
    }
}
