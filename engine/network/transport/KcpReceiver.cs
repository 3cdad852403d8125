namespace Engine.Network;

/// <summary>
/// The receiving half of a <see cref="KcpConversation"/>. It puts segments in order, joins them into messages, and
/// confirms what has arrived.
/// </summary>
internal sealed class KcpReceiver(KcpMemory memory, uint firstNumber)
{
    private const int Window = KcpConversation.Window;

    private readonly Received[] _received = new Received[Window];
    private uint _nextToRead = firstNumber;
    private uint _arrivalsEnd = firstNumber;
    private byte _fragmentsToCome;
    private byte[]? _lent;

    private (uint Number, uint Time)? _lastPush;
    private uint _ackCursor;
    private bool _sendsWindow;

    /// <summary>All segments before this number have arrived.</summary>
    public uint NextToArrive { get; private set; } = firstNumber;

    /// <summary>There is space for the segments before this number.</summary>
    public uint Limit => _nextToRead + Window;

    public ushort FreeSlots => (ushort)(Limit - NextToArrive);

    /// <summary>Whether the other side has sent fragments that don't form a message. Nothing more can be read then.</summary>
    public bool IsBroken { get; private set; }

    /// <summary>Reads the next complete message. Its bytes are valid until the next call.</summary>
    public bool TryReceive(out ReadOnlySpan<byte> message)
    {
        message = default;
        if (_lent != null)
            memory.Return(_lent);
        _lent = null;
        if (_nextToRead == NextToArrive || IsBroken)
            return false;

        var fragments = _received[_nextToRead % Window].ToCome + 1;
        if (NextToArrive - _nextToRead < fragments)
            return false;

        // The sender is waiting because the window was full, so it has to be informed that there is space again.
        _sendsWindow |= NextToArrive == Limit;
        if (fragments == 1)
        {
            ref var only = ref _received[_nextToRead++ % Window];
            _lent = only.Data;
            only.Data = null;
            message = _lent.AsSpan(0, only.Length);
            return true;
        }

        var length = 0;
        var whole = memory.RentMessage(fragments * KcpConversation.LargestSegment);
        for (; fragments > 0; fragments--)
        {
            ref var part = ref _received[_nextToRead++ % Window];
            part.Data.AsSpan(0, part.Length).CopyTo(whole.AsSpan(length));
            length += part.Length;
            memory.Return(part.Data!);
            part.Data = null;
        }

        message = whole.AsSpan(0, length);
        return true;
    }

    public void ReadPush(in KcpSegment segment, ReadOnlySpan<byte> data)
    {
        _lastPush = (segment.Number, segment.Time);
        if (segment.Number.IsBefore(NextToArrive))
            return;

        ref var arrival = ref _received[segment.Number % Window];
        arrival.OwesAck = true;
        arrival.Time = segment.Time;
        if (arrival.Data != null)
            return;

        arrival.Data = memory.RentSegment();
        arrival.Length = (ushort)data.Length;
        arrival.ToCome = segment.Fragment;
        data.CopyTo(arrival.Data);
        if (!segment.Number.IsBefore(_arrivalsEnd))
            _arrivalsEnd = segment.Number + 1;

        while (NextToArrive != _arrivalsEnd && _received[NextToArrive % Window] is { Data: not null } next)
        {
            IsBroken |= _fragmentsToCome > 0 && next.ToCome != _fragmentsToCome - 1;
            _fragmentsToCome = next.ToCome;
            _received[NextToArrive++ % Window].OwesAck = false;
        }
    }

    /// <summary>Informs the other side of the free space, even if there is nothing else to send.</summary>
    public void SendWindow() => _sendsWindow = true;

    public void BeginWriting() => _ackCursor = NextToArrive;

    /// <summary>
    /// Adds acks to a datagram: for the latest push and for each segment after a gap. The others are confirmed by the
    /// header of every segment. Returns false if something is left for the next datagram.
    /// </summary>
    public bool Write(ref KcpDatagram datagram)
    {
        if (_lastPush is { } last)
        {
            _lastPush = null;
            // Segments after a gap get their own acks below.
            if (last.Number.IsBefore(NextToArrive))
                datagram.Add(KcpCommand.Ack, last.Number, last.Time);
        }

        for (; _ackCursor != _arrivalsEnd; _ackCursor++)
        {
            ref var arrival = ref _received[_ackCursor % Window];
            if (!arrival.OwesAck)
                continue;
            if (!datagram.Fits())
                return false;
            arrival.OwesAck = false;
            datagram.Add(KcpCommand.Ack, _ackCursor, arrival.Time);
        }

        if (_sendsWindow)
        {
            if (!datagram.Fits())
                return false;
            datagram.Add(KcpCommand.TellWindow);
            _sendsWindow = false;
        }

        return true;
    }

    private struct Received
    {
        public byte[]? Data;
        public uint Time;
        public ushort Length;
        public byte ToCome;
        public bool OwesAck;
    }
}
