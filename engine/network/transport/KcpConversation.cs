using System.Buffers.Binary;

namespace Engine.Network;

/// <summary>
/// One end of a reliable, ordered exchange of messages over datagrams, which can be lost, duplicated or reordered. It
/// uses neither sockets nor a clock: it gets the bytes of datagrams and the time in milliseconds. Numbers and times
/// wrap around, so they are compared by their signed difference.
/// </summary>
internal sealed class KcpConversation
{
    /// <summary>
    /// The number of segments that can wait for an earlier one. It has to be a power of two, because the lower bits are
    /// the index. It is four times the usual 256, and <see cref="LineRate"/> limits the bytes in transit instead.
    /// Otherwise, messages of 500 bytes would only use half of a connection, and one lost segment would stop
    /// everything. With a round-trip time of 100 ms, this makes the transfer of two megabytes four times as fast.
    /// </summary>
    public const int Window = 1024;

    public const int LargestSegment = KcpConnection.LargestDatagram - KcpConnection.DataHeaderSize - KcpSegment.HeaderSize;

    /// <summary>The number of remaining fragments is stored in one byte.</summary>
    public const int LargestMessage = 256 * LargestSegment;

    private const int FirstWait = 200;
    private const int ShortestWait = 30;

    /// <summary>
    /// Repeated resends wait no longer than this, unless the connection itself is slower, so that the end of an
    /// interruption is noticed soon.
    /// </summary>
    private const int LongestWait = 250;

    private const int LongestInterval = 100;

    /// <summary>
    /// Longer round-trip times come from a side that was loading. If they were used, they would delay the next resends
    /// by seconds.
    /// </summary>
    private const int LongestRoundTrip = 1_000;

    private const int FirstProbe = 7_000;
    private const int LongestProbe = 120_000;

    // In the queue, each fragment follows its length (2 bytes) and the number of remaining fragments (1).
    private const int QueueHeaderSize = 3;

    private readonly uint _id;
    private readonly KcpMemory _memory;

    private readonly ByteQueue _outgoing = new();
    private readonly Sent[] _sent = new Sent[Window];
    private long _unsentFrom;
    private uint _firstSent;
    private uint _nextToSend;
    private uint _sendLimit;
    private readonly LineRate _line = new();
    private int _inFlight;
    private bool _isDry;
    private bool _hasSpare;
    private long _transmissions;
    private long _latestArrival = -1;
    private long _secondLatestArrival = -1;

    private readonly Received[] _received = new Received[Window];
    private uint _nextToRead;
    private uint _nextToArrive;
    private uint _arrivalsEnd;
    private byte _fragmentsToCome;
    private (uint Number, uint Time)? _lastPush;
    private byte[]? _lent;

    private float _roundTrip = -1;
    private float _variation;
    private int _interval;
    private bool _asksWindow;
    private bool _tellsWindow;
    private int _probeWait;
    private uint _probeAt;

    private uint _now;
    private uint _ackCursor;
    private uint _sendCursor;

    public KcpConversation(uint id, KcpMemory memory, uint firstNumber = 0)
    {
        _id = id;
        _memory = memory;
        _firstSent = _nextToSend = _nextToRead = _nextToArrive = _arrivalsEnd = firstNumber;
        _sendLimit = firstNumber + Window;
    }

    /// <summary>The number of bytes that haven't been sent yet.</summary>
    public long Unsent => _outgoing.End - _unsentFrom;

    /// <summary>Whether the other side has received everything passed to <see cref="Send"/>.</summary>
    public bool HasDelivered => _firstSent == _nextToSend && Unsent == 0;

    /// <summary>Whether the other side has sent fragments that don't form a message. Nothing more can be read then.</summary>
    public bool IsBroken { get; private set; }

    public void Send(ReadOnlySpan<byte> message)
    {
        if (message.Length > LargestMessage)
            throw new ArgumentException($"A message of {message.Length} bytes is larger than the send window. Send at most {LargestMessage}, in several messages.", nameof(message));
        Span<byte> header = stackalloc byte[QueueHeaderSize];
        for (var toCome = Math.Max(message.Length - 1, 0) / LargestSegment; toCome >= 0; toCome--)
        {
            var fragment = message[..Math.Min(message.Length, LargestSegment)];
            BinaryPrimitives.WriteUInt16LittleEndian(header, (ushort)fragment.Length);
            header[2] = (byte)toCome;
            _outgoing.Append(header);
            _outgoing.Append(fragment);
            message = message[fragment.Length..];
        }
    }

    /// <summary>Reads the next complete message. Its bytes are valid until the next call.</summary>
    public bool TryReceive(out ReadOnlySpan<byte> message)
    {
        message = default;
        if (_lent != null)
            _memory.Return(_lent);
        _lent = null;
        if (_nextToRead == _nextToArrive || IsBroken)
            return false;

        var fragments = _received[_nextToRead % Window].ToCome + 1;
        if (_nextToArrive - _nextToRead < fragments)
            return false;

        // The sender is waiting because the window was full, so it has to be informed that there is space again.
        _tellsWindow |= _nextToArrive - _nextToRead == Window;
        if (fragments == 1)
        {
            ref var only = ref _received[_nextToRead++ % Window];
            _lent = only.Data;
            only.Data = null;
            message = _lent.AsSpan(0, only.Length);
            return true;
        }

        var length = 0;
        var whole = _memory.RentMessage(fragments * LargestSegment);
        for (; fragments > 0; fragments--)
        {
            ref var part = ref _received[_nextToRead++ % Window];
            part.Data.AsSpan(0, part.Length).CopyTo(whole.AsSpan(length));
            length += part.Length;
            _memory.Return(part.Data!);
            part.Data = null;
        }

        message = whole.AsSpan(0, length);
        return true;
    }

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
                    ReadPush(segment, data);
                    break;
                case KcpCommand.Ack:
                    roundTrip = Math.Max(roundTrip, (int)(now - segment.Time));
                    ReadAck(segment, now);
                    break;
                case KcpCommand.AskWindow:
                    _tellsWindow = true;
                    break;
            }

            // The acks of a datagram are processed first, because their information about a segment is lost once it has
            // left the window.
            if (segments.Length == 0)
                ReadProgress(segment, now);
        }

        // There is one measurement for each datagram. With one for each of fifty acks, the round-trip time would seem
        // to be constant.
        if (roundTrip >= 0 && (roundTrip <= LongestRoundTrip || _roundTrip < 0))
            Measure(Math.Min(roundTrip, LongestRoundTrip), now);
        return true;
    }

    /// <summary>Starts a round of sending, in which <see cref="Write"/> returns the datagrams.</summary>
    public void BeginWriting(uint now)
    {
        _interval = Math.Clamp((int)(now - _now), 0, LongestInterval);
        _hasSpare = _isDry && _inFlight < _line.Room / 2;
        _isDry = false;
        _now = now;
        _ackCursor = _nextToArrive;
        _sendCursor = _firstSent;
        ProbeWindow();
        FindLost();
    }

    /// <summary>
    /// Writes the segments of a datagram and returns its length; 0 if there is nothing more to send in this round.
    /// </summary>
    public int Write(Span<byte> datagram)
    {
        var length = 0;
        if (_lastPush is { } last)
        {
            _lastPush = null;
            // Segments after a gap get their own acks below.
            if (Before(last.Number, _nextToArrive))
                WriteHeader(datagram, ref length, KcpCommand.Ack, last.Number, last.Time);
        }

        for (; _ackCursor != _arrivalsEnd; _ackCursor++)
        {
            ref var arrival = ref _received[_ackCursor % Window];
            if (!arrival.OwesAck)
                continue;
            if (length + KcpSegment.HeaderSize > datagram.Length)
                return length;
            arrival.OwesAck = false;
            WriteHeader(datagram, ref length, KcpCommand.Ack, _ackCursor, arrival.Time);
        }

        if ((_tellsWindow || _asksWindow) && length + 2 * KcpSegment.HeaderSize > datagram.Length)
            return length;
        if (_tellsWindow)
            WriteHeader(datagram, ref length, KcpCommand.TellWindow);
        if (_asksWindow)
            WriteHeader(datagram, ref length, KcpCommand.AskWindow);
        _tellsWindow = _asksWindow = false;

        for (; _sendCursor != _nextToSend; _sendCursor++)
        {
            ref var sent = ref _sent[_sendCursor % Window];
            if (sent.State != SentState.Lost && !sent.IsRepeated)
                continue;
            if (length + KcpSegment.HeaderSize + sent.Length > datagram.Length || !HasRoom && _sendCursor != _firstSent)
                return length;
            Resend(ref sent);
            WritePush(datagram, ref length, sent);
        }

        Span<byte> header = stackalloc byte[QueueHeaderSize];
        while (Unsent > 0 && HasRoom && Before(_nextToSend, _sendLimit) && _nextToSend - _firstSent < Window)
        {
            _outgoing.CopyTo(_unsentFrom, header);
            var size = BinaryPrimitives.ReadUInt16LittleEndian(header);
            if (length + KcpSegment.HeaderSize + size > datagram.Length)
                return length;

            ref var fresh = ref _sent[_nextToSend % Window];
            fresh = new Sent { Position = _unsentFrom + QueueHeaderSize, Length = size, ToCome = header[2], Wait = ResendWait };
            Stamp(ref fresh);
            WritePush(datagram, ref length, fresh);
            _unsentFrom = fresh.Position + size;
            _sendCursor = ++_nextToSend;
        }

        _isDry = Unsent == 0;
        if (_isDry)
            _line.RunsDry(_inFlight);
        return length;
    }

    private bool HasRoom => _inFlight < _line.Room;

    private int ResendWait => _roundTrip < 0
        ? FirstWait
        : Math.Max((int)(_roundTrip + Math.Max(_interval, 4 * _variation)), ShortestWait);

    private ushort FreeSlots => (ushort)(Window - (_nextToArrive - _nextToRead));

    private static bool Before(uint one, uint other) => (int)(one - other) < 0;

    private bool AreSound(ReadOnlySpan<byte> segments)
    {
        while (segments.Length >= KcpSegment.HeaderSize)
        {
            var segment = KcpSegment.Read(segments);
            segments = segments[KcpSegment.HeaderSize..];
            var isSound = segment.Conversation == _id
                && !Before(_nextToSend, segment.Una)
                && (uint)segment.Length <= (uint)segments.Length
                && segment.Command switch
                {
                    KcpCommand.Push => segment.Length <= LargestSegment && Before(segment.Number, _nextToRead + Window),
                    KcpCommand.Ack => segment.Length == 0 && Before(segment.Number, _nextToSend),
                    KcpCommand.AskWindow or KcpCommand.TellWindow => segment.Length == 0,
                    _ => false,
                };
            if (!isSound)
                return false;
            segments = segments[segment.Length..];
        }

        return segments.Length == 0;
    }

    private void ReadPush(in KcpSegment segment, ReadOnlySpan<byte> data)
    {
        _lastPush = (segment.Number, segment.Time);
        if (Before(segment.Number, _nextToArrive))
            return;

        ref var arrival = ref _received[segment.Number % Window];
        arrival.OwesAck = true;
        arrival.Time = segment.Time;
        if (arrival.Data != null)
            return;

        arrival.Data = _memory.RentSegment();
        arrival.Length = (ushort)data.Length;
        arrival.ToCome = segment.Fragment;
        data.CopyTo(arrival.Data);
        if (!Before(segment.Number, _arrivalsEnd))
            _arrivalsEnd = segment.Number + 1;

        while (_nextToArrive != _arrivalsEnd && _received[_nextToArrive % Window] is { Data: not null } next)
        {
            IsBroken |= _fragmentsToCome > 0 && next.ToCome != _fragmentsToCome - 1;
            _fragmentsToCome = next.ToCome;
            _received[_nextToArrive++ % Window].OwesAck = false;
        }
    }

    private void ReadAck(in KcpSegment segment, uint now)
    {
        if (Before(segment.Number, _firstSent))
            return;

        ref var sent = ref _sent[segment.Number % Window];
        if (sent.State == SentState.Arrived)
            return;
        MarkArrived(ref sent, now);
        // An ack of an earlier transmission says nothing about the segments sent after it.
        if (sent.Time != segment.Time || sent.Transmission < _secondLatestArrival)
            return;
        _secondLatestArrival = Math.Min(_latestArrival, sent.Transmission);
        _latestArrival = Math.Max(_latestArrival, sent.Transmission);
    }

    private void ReadProgress(in KcpSegment segment, uint now)
    {
        while (_firstSent != _nextToSend)
        {
            ref var first = ref _sent[_firstSent % Window];
            if (Before(_firstSent, segment.Una))
                MarkArrived(ref first, now);
            if (first.State != SentState.Arrived)
                break;
            _outgoing.FreeBefore(first.Position + first.Length);
            _firstSent++;
        }

        // The limit is never reduced, even if a datagram with an older state arrives late.
        if (Before(_sendLimit, segment.Una + segment.Window))
            _sendLimit = segment.Una + segment.Window;
    }

    private void MarkArrived(ref Sent sent, uint now)
    {
        if (sent.State == SentState.Arrived)
            return;
        if (sent.State == SentState.OnWay)
            _inFlight -= sent.Length;
        sent.State = SentState.Arrived;
        sent.IsRepeated = false;
        _line.Arrives(sent.Mark, sent.Time, sent.Length, now);
    }

    private void Measure(int roundTrip, uint now)
    {
        _line.Conclude(roundTrip, now);
        if (_roundTrip < 0)
        {
            _roundTrip = roundTrip;
            _variation = roundTrip / 2f;
            return;
        }

        _variation = (3 * _variation + Math.Abs(roundTrip - _roundTrip)) / 4;
        _roundTrip = (7 * _roundTrip + roundTrip) / 8;
    }

    private void ProbeWindow()
    {
        if (_sendLimit != _firstSent)
        {
            _probeWait = 0;
            return;
        }

        if (_probeWait > 0 && Before(_now, _probeAt))
            return;
        _asksWindow = _probeWait > 0;
        _probeWait = _probeWait == 0 ? FirstProbe : Math.Min(_probeWait + _probeWait / 2, LongestProbe);
        _probeAt = _now + (uint)_probeWait;
    }

    /// <summary>
    /// Finds lost segments. They no longer count as in transit, and wait until there is capacity to send them again.
    /// </summary>
    private void FindLost()
    {
        for (var number = _firstSent; number != _nextToSend; number++)
        {
            ref var sent = ref _sent[number % Window];
            if (sent.State != SentState.OnWay || !IsLost(sent, isFirst: number == _firstSent))
                continue;
            sent.State = SentState.Lost;
            sent.IsRepeated = false;
            _inFlight -= sent.Length;
        }
    }

    /// <summary>
    /// If two segments sent later have arrived, a segment counts as lost after the usual round-trip time, because
    /// datagrams can overtake each other. If nothing arrives at all, only the first segment is sent again: on an
    /// interrupted or overloaded connection, more would only delay what follows.
    /// </summary>
    private bool IsLost(in Sent sent, bool isFirst)
    {
        var age = (int)(_now - sent.Time);
        return sent.Transmission < _secondLatestArrival && age >= (int)(_roundTrip + _variation)
            || (isFirst || sent.Transmission < _latestArrival) && age >= sent.Wait;
    }

    /// <summary>
    /// A lost segment delays everything after it, so each resend is repeated in the next round if there is capacity. On
    /// a connection that loses 5 %, this costs a tenth more bytes and reduces the longest delays by a third. For the
    /// first segment it is always done.
    /// </summary>
    private void Resend(ref Sent sent)
    {
        if (sent.State == SentState.OnWay)
        {
            sent.IsRepeated = false;
            _inFlight -= sent.Length;
        }
        else
        {
            sent.IsRepeated = _hasSpare || _sendCursor == _firstSent;
            sent.Wait = Math.Max(ResendWait, Math.Min(sent.Wait + sent.Wait / 2, LongestWait));
        }

        Stamp(ref sent);
    }

    private void Stamp(ref Sent sent)
    {
        sent.State = SentState.OnWay;
        sent.Time = _now;
        sent.Transmission = _transmissions++;
        sent.Mark = _line.Leaves(_now, _inFlight);
        _inFlight += sent.Length;
    }

    private void WritePush(Span<byte> datagram, ref int length, in Sent sent)
    {
        var header = Header(KcpCommand.Push, _sendCursor, sent.Time) with { Fragment = sent.ToCome, Length = sent.Length };
        header.Write(datagram[length..]);
        _outgoing.CopyTo(sent.Position, datagram.Slice(length + KcpSegment.HeaderSize, sent.Length));
        length += KcpSegment.HeaderSize + sent.Length;
    }

    private void WriteHeader(Span<byte> datagram, ref int length, KcpCommand command, uint number = 0, uint time = 0)
    {
        Header(command, number, time).Write(datagram[length..]);
        length += KcpSegment.HeaderSize;
    }

    private KcpSegment Header(KcpCommand command, uint number, uint time) =>
        new(_id, command, 0, FreeSlots, time, number, _nextToArrive, 0);

    private struct Sent
    {
        public long Position;
        public long Transmission;
        public uint Time;
        public int Wait;
        public ushort Length;
        public byte ToCome;
        public SentState State;
        public bool IsRepeated;
        public LineRate.Mark Mark;
    }

    private enum SentState : byte
    {
        OnWay,
        Lost,
        Arrived,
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
