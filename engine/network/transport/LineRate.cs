namespace Engine.Network;

/// <summary>
/// Estimates the capacity of a connection from what arrives, and limits the bytes in transit: enough to use the whole
/// capacity, but not so much that data has to queue for long. Losses are ignored, because bad connections lose data
/// without being overloaded. Times are in milliseconds and wrap around.
/// </summary>
internal sealed class LineRate
{
    /// <summary>
    /// The initial limit. It is enough for the usual traffic of a battle, and doubles with every round trip that shows
    /// more capacity.
    /// </summary>
    private const int Start = 32 * KcpConversation.LargestSegment;

    private const int Least = 8 * KcpConversation.LargestSegment;
    private const int Most = 256 * KcpConversation.LargestSegment;

    /// <summary>The time in milliseconds for which data may queue if the capacity is fully used.</summary>
    private const int Queue = 60;

    /// <summary>
    /// In milliseconds. A rate that isn't confirmed within this time is forgotten. The shortest round-trip time is
    /// remembered for longer.
    /// </summary>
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

    /// <summary>The maximum number of bytes in transit.</summary>
    public int Room { get; private set; }

    /// <summary>Records the current state when a segment is sent.</summary>
    public Mark Leaves(uint now, int inFlight)
    {
        if (inFlight == 0)
            _arrivedAt = _newestSentAt = now;
        return new Mark(_arrived, _arrivedAt, _newestSentAt, _idleUntil > _arrived);
    }

    /// <summary>
    /// Call it when everything has been sent and there was capacity left: then the rate at which data arrives is only a
    /// lower limit.
    /// </summary>
    public void RunsDry(int inFlight) => _idleUntil = _arrived + inFlight;

    public void Arrives(in Mark mark, uint sentAt, int bytes, uint now)
    {
        _arrived += bytes;
        _arrivedAt = now;
        if ((int)(sentAt - _newestSentAt) > 0)
            _newestSentAt = sentAt;
        // Segments that were delayed and arrive together, or were sent together, don't show the speed of the
        // connection.
        var time = Math.Max((int)(now - mark.ArrivedAt), (int)(sentAt - mark.NewestSentAt));
        if (time <= 0 || mark.Arrived < _sample.Arrived)
            return;
        _sample = (mark.Arrived, (_arrived - mark.Arrived) / (float)time, mark.Idle);
    }

    /// <summary>Updates the estimate after the acks of a datagram.</summary>
    /// <param name="way">The measured round-trip time, in milliseconds.</param>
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

    /// <param name="Arrived">The number of bytes that had arrived when the segment was sent.</param>
    /// <param name="ArrivedAt">The time at which the last of them arrived.</param>
    /// <param name="NewestSentAt">The time at which the newest of them was sent.</param>
    /// <param name="Idle">Whether the connection wasn't fully used.</param>
    public readonly record struct Mark(long Arrived, uint ArrivedAt, uint NewestSentAt, bool Idle);

    /// <summary>The highest value in the last one to two periods.</summary>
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
