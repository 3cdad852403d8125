using System.Buffers.Binary;

namespace Engine.Network;

/// <summary>
/// The sending half of a <see cref="KcpConversation"/>. It keeps messages until the other side has confirmed them, and
/// decides when their segments are sent, and sent again.
/// </summary>
internal sealed class KcpSender(uint firstNumber)
{
    private const int Window = KcpConversation.Window;
    private const int LargestSegment = KcpConversation.LargestSegment;

    /// <summary>The number of remaining fragments is stored in one byte.</summary>
    private const int LargestMessage = 256 * LargestSegment;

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

    private readonly ByteQueue _queue = new();
    private readonly Sent[] _sent = new Sent[Window];
    private long _unsentFrom;
    private uint _firstSent = firstNumber;
    private uint _limit = firstNumber + Window;

    private readonly LineRate _line = new();
    private int _inFlight;
    private bool _isDry;
    private long _transmissions;
    private long _latestArrival = -1;
    private long _secondLatestArrival = -1;

    private float _roundTrip = -1;
    private float _variation;

    private bool _asksWindow;
    private int _probeWait;
    private uint _probeAt;

    // These belong to the current round of sending.
    private uint _now;
    private int _interval;
    private bool _hasSpare;
    private uint _cursor;

    /// <summary>The number of the next new segment. All before it have been sent.</summary>
    public uint NextToSend { get; private set; } = firstNumber;

    /// <summary>The number of bytes that haven't been sent yet.</summary>
    public long Unsent => _queue.End - _unsentFrom;

    /// <summary>Whether the other side has received everything passed to <see cref="Send"/>.</summary>
    public bool HasDelivered => _firstSent == NextToSend && Unsent == 0;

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
            _queue.Append(header);
            _queue.Append(fragment);
            message = message[fragment.Length..];
        }
    }

    public void ReadAck(in KcpSegment segment, uint now)
    {
        if (segment.Number.IsBefore(_firstSent))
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

    /// <summary>Every segment tells what has arrived at the other side, and how many more it can receive.</summary>
    public void ReadProgress(in KcpSegment segment, uint now)
    {
        while (_firstSent != NextToSend)
        {
            ref var first = ref _sent[_firstSent % Window];
            if (_firstSent.IsBefore(segment.Una))
                MarkArrived(ref first, now);
            if (first.State != SentState.Arrived)
                break;
            _queue.FreeBefore(first.Position + first.Length);
            _firstSent++;
        }

        // The limit is never reduced, even if a datagram with an older state arrives late.
        if (_limit.IsBefore(segment.Una + segment.Window))
            _limit = segment.Una + segment.Window;
    }

    /// <summary>Updates the round-trip time after the acks of a datagram.</summary>
    public void Measure(int roundTrip, uint now)
    {
        if (roundTrip > LongestRoundTrip && _roundTrip >= 0)
            return;
        roundTrip = Math.Min(roundTrip, LongestRoundTrip);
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

    /// <summary>Starts a round of sending, in which <see cref="Write"/> fills the datagrams.</summary>
    public void BeginWriting(uint now)
    {
        _interval = Math.Clamp((int)(now - _now), 0, LongestInterval);
        _hasSpare = _isDry && _inFlight < _line.Room / 2;
        _isDry = false;
        _now = now;
        _cursor = _firstSent;
        ProbeWindow();
        FindLost();
    }

    /// <summary>Adds to a datagram what has to be sent now, as far as it fits.</summary>
    public void Write(ref KcpDatagram datagram)
    {
        if (_asksWindow)
        {
            if (!datagram.Fits())
                return;
            datagram.Add(KcpCommand.AskWindow);
            _asksWindow = false;
        }

        for (; _cursor != NextToSend; _cursor++)
        {
            ref var sent = ref _sent[_cursor % Window];
            if (sent.State != SentState.Lost && !sent.IsRepeated)
                continue;
            if (!datagram.Fits(sent.Length) || !HasRoom && _cursor != _firstSent)
                return;
            Resend(ref sent);
            WritePush(ref datagram, sent);
        }

        Span<byte> header = stackalloc byte[QueueHeaderSize];
        while (Unsent > 0 && HasRoom && NextToSend.IsBefore(_limit) && NextToSend - _firstSent < Window)
        {
            _queue.CopyTo(_unsentFrom, header);
            var size = BinaryPrimitives.ReadUInt16LittleEndian(header);
            if (!datagram.Fits(size))
                return;

            ref var fresh = ref _sent[NextToSend % Window];
            fresh = new Sent { Position = _unsentFrom + QueueHeaderSize, Length = size, ToCome = header[2], Wait = ResendWait };
            Stamp(ref fresh);
            WritePush(ref datagram, fresh);
            _unsentFrom = fresh.Position + size;
            _cursor = ++NextToSend;
        }

        _isDry = Unsent == 0;
        if (_isDry)
            _line.RunsDry(_inFlight);
    }

    private bool HasRoom => _inFlight < _line.Room;

    private int ResendWait => _roundTrip < 0
        ? FirstWait
        : Math.Max((int)(_roundTrip + Math.Max(_interval, 4 * _variation)), ShortestWait);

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

    private void ProbeWindow()
    {
        if (_limit != _firstSent)
        {
            _probeWait = 0;
            return;
        }

        if (_probeWait > 0 && _now.IsBefore(_probeAt))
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
        for (var number = _firstSent; number != NextToSend; number++)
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
    /// If two segments sent later have arrived, a segment counts as lost after the usual round-trip time, and not at
    /// once, because datagrams can overtake each other. Otherwise its own, longer wait has to pass. If nothing arrives at
    /// all, only the first segment is sent again: on an interrupted or overloaded connection, more would only delay what
    /// follows.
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
            sent.IsRepeated = _hasSpare || _cursor == _firstSent;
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

    private void WritePush(ref KcpDatagram datagram, in Sent sent) =>
        _queue.CopyTo(sent.Position, datagram.Add(KcpCommand.Push, _cursor, sent.Time, sent.ToCome, sent.Length));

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
}
