namespace Engine;

/// <summary>
/// The time of a world. Only ticks advance it, so tests run as fast as the processor allows. During a fixed step,
/// <see cref="Now"/> and <see cref="Delta"/> are those of the step.
/// </summary>
public sealed class Clock
{
    /// <summary>The most that game time advances in one tick, so time lost to a long load isn't caught up.</summary>
    public const float LongestDelta = 1 / 3f;

    private readonly Func<DateTime>? _utcNow;
    private readonly DateTime _startUtc;
    private double _frameNow;
    private double _stepNow;
    private float _frameDelta;

    internal Clock(Func<DateTime>? utcNow, DateTime? startUtc)
    {
        _utcNow = utcNow;
        _startUtc = DateTime.SpecifyKind(startUtc ?? utcNow?.Invoke() ?? new DateTime(2026, 1, 1), DateTimeKind.Utc);
    }

    /// <summary>Scaled seconds since the start.</summary>
    public double Now { get; private set; }

    /// <summary>Scaled seconds since the last frame, or the length of the present fixed step.</summary>
    public float Delta { get; private set; }

    /// <summary>Unscaled seconds since the start.</summary>
    public double RealNow { get; private set; }

    /// <summary>Unscaled seconds since the last frame.</summary>
    public float RealDelta { get; private set; }

    /// <summary>
    /// <see cref="RealNow"/> of the last frame. What has come since, such as a press or the result of another thread, is no
    /// older.
    /// </summary>
    public double RealBefore => RealNow - RealDelta;

    /// <summary>The length of a fixed step in scaled seconds.</summary>
    public float FixedStep
    {
        get;
        set => field = value > 0 ? value : throw new ArgumentOutOfRangeException(nameof(value), value, "A fixed step needs a length above 0.");
    } = 0.03f;

    /// <summary>The speed of game time. 0 pauses it, but frames continue.</summary>
    public float Scale
    {
        get;
        set => field = value >= 0 ? value : throw new ArgumentOutOfRangeException(nameof(value), value, "Time does not run backwards.");
    } = 1;

    public long Frame { get; private set; }

    public bool InFixedStep { get; private set; }

    /// <summary>
    /// The position of this frame between the last fixed step and the next one, 0 to 1. Objects that move in fixed
    /// steps are drawn at this point of their way.
    /// </summary>
    public float StepPart => (float)Math.Clamp((_frameNow - _stepNow) / FixedStep, 0, 1);

    public DateTime UtcNow => _utcNow?.Invoke() ?? _startUtc.AddSeconds(RealNow);

    public DateTime LocalNow => UtcNow.ToLocalTime();

    internal void StartFrame(float seconds)
    {
        RealDelta = Math.Max(seconds, 0);
        RealNow += RealDelta;
        _frameDelta = Math.Min(RealDelta, LongestDelta) * Scale;
        _frameNow += _frameDelta;
        Frame++;
        Now = _frameNow;
        Delta = _frameDelta;
    }

    /// <summary>Enters the next fixed step if one is due; otherwise returns to the time of the frame and gives false.</summary>
    internal bool NextStep()
    {
        // The tolerance ensures that a tick of exactly one step makes one step, despite rounding errors.
        if (Scale > 0 && _frameNow - _stepNow >= FixedStep - 1e-6)
        {
            _stepNow += FixedStep;
            Now = _stepNow;
            Delta = FixedStep;
            InFixedStep = true;
            return true;
        }

        Now = _frameNow;
        Delta = _frameDelta;
        InFixedStep = false;
        return false;
    }
}
