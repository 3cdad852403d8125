namespace Engine.Network;

/// <summary>The shared buffers of all connections of a transport, so that a tick allocates nothing.</summary>
internal sealed class KcpMemory
{
    private readonly Stack<byte[]> _segments = new();
    private byte[] _message = [];

    /// <summary>The buffer for datagrams to send.</summary>
    public byte[] Datagram { get; } = new byte[KcpConnection.LargestDatagram];

    public byte[] RentSegment() => _segments.Count > 0 ? _segments.Pop() : new byte[KcpConversation.LargestSegment];

    public void Return(byte[] segment) => _segments.Push(segment);

    /// <summary>
    /// The buffer for a message with several fragments. There is only one, so its content is valid until the next call.
    /// </summary>
    public byte[] RentMessage(int length)
    {
        if (_message.Length < length)
            _message = new byte[length];
        return _message;
    }
}
