namespace Engine.Network;

/// <summary>
/// One end of a reliable, ordered exchange of messages over datagrams, which can be lost, duplicated or reordered. It
/// uses neither sockets nor a clock: it gets the bytes of datagrams and the time in milliseconds. Its sending and its
/// receiving half only share the datagrams, which carry the data of one and the acks of the other.
/// </summary>
internal sealed class KcpConversation(uint id, KcpMemory memory, uint firstNumber = 0)
{
    /// <summary>
    /// The number of segments that can wait for an earlier one. It has to be a power of two, because the lower bits are
    /// the index. It is four times the usual 256, and <see cref="LineRate"/> limits the bytes in transit instead.
    /// Otherwise, messages of 500 bytes would only use half of a connection, and one lost segment would stop
    /// everything. With a round-trip time of 100 ms, this makes the transfer of two megabytes four times as fast.
    /// </summary>
    public const int Window = 1024;

    public const int LargestSegment = KcpConnection.LargestDatagram - KcpConnection.DataHeaderSize - KcpSegment.HeaderSize;

    private readonly KcpSender _sender = new(firstNumber);
    private readonly KcpReceiver _receiver = new(memory, firstNumber);

    /// <summary>The number of bytes that haven't been sent yet.</summary>
    public long Unsent => _sender.Unsent;

    /// <summary>Whether the other side has received everything passed to <see cref="Send"/>.</summary>
    public bool HasDelivered => _sender.HasDelivered;

    /// <summary>Whether the other side has sent fragments that don't form a message. Nothing more can be read then.</summary>
    public bool IsBroken => _receiver.IsBroken;

    public void Send(ReadOnlySpan<byte> message) => _sender.Send(message);

    /// <summary>Reads the next complete message. Its bytes are valid until the next call.</summary>
    public bool TryReceive(out ReadOnlySpan<byte> message) => _receiver.TryReceive(out message);

    /// <summary>Reads the segments of a datagram. If any of them is invalid, it reads none and returns false.</summary>
    public bool Read(ReadOnlySpan<byte> segments, uint now)
    {
        if (!AreSound(segments))
            return false;
        var roundTrip = -1;
        while (segments.Length > 0)
        {
            var segment = KcpSegment.Read(segments);
            var data = segments.Slice(KcpSegment.HeaderSize, segment.Length);
            segments = segments[(KcpSegment.HeaderSize + segment.Length)..];
            switch (segment.Command)
            {
                case KcpCommand.Push:
                    _receiver.ReadPush(segment, data);
                    break;
                case KcpCommand.Ack:
                    roundTrip = Math.Max(roundTrip, (int)(now - segment.Time));
                    _sender.ReadAck(segment, now);
                    break;
                case KcpCommand.AskWindow:
                    _receiver.SendWindow();
                    break;
            }

            // The acks of a datagram are processed first, because their information about a segment is lost once it has
            // left the window.
            if (segments.Length == 0)
                _sender.ReadProgress(segment, now);
        }

        // There is one measurement for each datagram. With one for each of fifty acks, the round-trip time would seem
        // to be constant.
        if (roundTrip >= 0)
            _sender.Measure(roundTrip, now);
        return true;
    }

    /// <summary>Starts a round of sending, in which <see cref="Write"/> returns the datagrams.</summary>
    public void BeginWriting(uint now)
    {
        _receiver.BeginWriting();
        _sender.BeginWriting(now);
    }

    /// <summary>
    /// Writes the segments of a datagram and returns its length; 0 if there is nothing more to send in this round.
    /// </summary>
    public int Write(Span<byte> space)
    {
        var datagram = new KcpDatagram(space, id, _receiver.FreeSlots, _receiver.NextToArrive);
        if (_receiver.Write(ref datagram))
            _sender.Write(ref datagram);
        return datagram.Length;
    }

    private bool AreSound(ReadOnlySpan<byte> segments)
    {
        while (segments.Length >= KcpSegment.HeaderSize)
        {
            var segment = KcpSegment.Read(segments);
            segments = segments[KcpSegment.HeaderSize..];
            var isSound = segment.Conversation == id
                && !_sender.NextToSend.IsBefore(segment.Una)
                && (uint)segment.Length <= (uint)segments.Length
                && segment.Command switch
                {
                    KcpCommand.Push => segment.Length <= LargestSegment && segment.Number.IsBefore(_receiver.Limit),
                    KcpCommand.Ack => segment.Length == 0 && segment.Number.IsBefore(_sender.NextToSend),
                    KcpCommand.AskWindow or KcpCommand.TellWindow => segment.Length == 0,
                    _ => false,
                };
            if (!isSound)
                return false;
            segments = segments[segment.Length..];
        }

        return segments.Length == 0;
    }
}
