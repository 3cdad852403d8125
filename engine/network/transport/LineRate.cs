namespace Engine.Network;

/// <summary>
/// Learns from what arrives how much a line carries, and so how much may be on its way: enough to keep the line busy,
/// but not so much that what is sent waits behind it for long. Losses say nothing here, for poor lines lose without
/// being full. Times are wrapping milliseconds.
/// </summary>
internal sealed class LineRate
{
    /// <summary>
    /// The room while nothing is known yet. It suffices for a battle's steady traffic, and doubles with every
    /// round trip that shows more.
    /// </summary>
    private const int Start = 32 * KcpConversation.LargestSegment;

    private const int Least = 8 * KcpConversation.LargestSegment;
    private const int Most = 256 * KcpConversation.LargestSegment;

    /// <summary>The milliseconds that data may queue in front of a full line.</summary>
    private const int Queue = 60;

    /// <summary>A rate that is not confirmed in this time is forgotten. The shortest round trip is remembered for longer.</summary>
    private const int RateMemory = 1_000;
    private const int WayMemory = 10_000;

    private long _arrived;
    private uint _arrivedAt;
    private uint _newestSentAt;
    private long _idleUntil;

    private Best _rate;
    private Best _way;
    private (long Arrived, float Rate, bool Idle) _sample;

    public LineRate() => Room = Start;

    /// <summary>Bytes that may be on their way.</summary>
    public int Room { get; private set; }

    /// <summary>Notes what is known when a segment leaves.</summary>
    public Mark Leaves(uint now, int inFlight)
    {
        if (inFlight == 0)
            _arrivedAt = _newestSentAt = now;
        return new Mark(_arrived, _arrivedAt, _newestSentAt, _idleUntil > _arrived);
    }

    /// <summary>
    /// All that there was to send has left, and there was room for more: the rate at which it arrives is only the
    /// least that the line carries.
    /// </summary>
    public void RunsDry(int inFlight) => _idleUntil = _arrived + inFlight;

    public void Arrives(in Mark mark, uint sentAt, int bytes, uint now)
    {
        _arrived += bytes;
        _arrivedAt = now;
        if ((int)(sentAt - _newestSentAt) > 0)
            _newestSentAt = sentAt;
        // Segments that were held up and arrive in one go, or that left in one go, don't show how fast the line is.
        var time = Math.Max((int)(now - mark.ArrivedAt), (int)(sentAt - mark.NewestSentAt));
        if (time <= 0 || mark.Arrived < _sample.Arrived)
            return;
        _sample = (mark.Arrived, (_arrived - mark.Arrived) / (float)time, mark.Idle);
    }

    /// <summary>Draws the conclusion from the arrivals of one datagram.</summary>
    /// <param name="way">The round trip that it showed, in milliseconds.</param>
    public void Conclude(int way, uint now)
    {
        _way.Add(-way, now, WayMemory);
        var (_, rate, idle) = _sample;
        if (rate <= 0)
            return;
        if (!idle || rate > _rate.Value)
            _rate.Add(rate, now, RateMemory);
        Room = Math.Clamp((int)(_rate.Value * (-2 * _way.Value + Queue)), Least, Most);
        _sample.Rate = 0;
    }

    /// <param name="Arrived">Bytes that had arrived when it left.</param>
    /// <param name="ArrivedAt">When the last of them had.</param>
    /// <param name="NewestSentAt">When the newest of them had left.</param>
    /// <param name="Idle">The line had not been full.</param>
    public readonly record struct Mark(long Arrived, uint ArrivedAt, uint NewestSentAt, bool Idle);

    /// <summary>The highest of the last one to two spans of time.</summary>
    private struct Best
    {
        private float _now, _before;
        private uint _since;
        private bool _isKnown;

        public readonly float Value => Math.Max(_now, _before);

        public void Add(float value, uint now, int memory)
        {
            if (!_isKnown)
            {
                _now = _before = value;
                _since = now;
                _isKnown = true;
            }

            if ((int)(now - _since) > memory)
            {
                _before = _now;
                _now = value;
                _since = now;
            }

            _now = Math.Max(_now, value);
        }
    }
}
