using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// A value on its way. Nothing happens inside the call that makes it: the first step comes with the next tween
/// phase of the world. The start value is the one that stands when it starts.
/// <para><see cref="Kill"/> leaves the value where it is and never raises the end; <see cref="Complete"/> sets
/// the end value and raises all; when the target is destroyed the tween ends silently.</para>
/// </summary>
public abstract class Tween
{
    public const int Endless = -1;

    private List<Action>? _onEnd;
    private TaskCompletionSource? _ended;
    private float _delay;
    private int _loops = 1;
    private LoopKind _loopKind;
    private bool _isUnscaled;
    private double _last;
    private double _time;

    internal Tweens Owner = null!;
    internal object? Target;
    internal object? Tie;
    internal Action? Stepped;
    internal Ease Shape;

    /// <summary>The sequence it belongs to; it has no time of its own then.</summary>
    internal Sequence? Parent;

    /// <summary>The length of one round.</summary>
    internal abstract double Length { get; }

    internal double WholeLength => _delay + (_loops == Endless ? double.PositiveInfinity : Length * _loops);

    /// <summary>True from <see cref="Play"/> until it is paused or over.</summary>
    public bool IsPlaying { get; private set; } = true;

    public bool IsOver { get; private set; }

    private protected bool HasStarted { get; private set; }

    // ---- options

    public Tween Eased(Ease ease) => With(() => Shape = ease);

    /// <summary>Scaled seconds before it starts; the start value is read after them.</summary>
    public Tween Delayed(float seconds) => With(() => _delay = Math.Max(seconds, 0));

    public Tween Looped(int rounds = Endless, LoopKind kind = LoopKind.Restart) => With(() => (_loops, _loopKind) = (rounds, kind));

    /// <summary>Runs on the real clock, so while the game is paused too.</summary>
    public Tween Unscaled() => With(() =>
    {
        _isUnscaled = true;
        _last = Owner.World.Clock.RealNow;
    });

    /// <summary>Ends silently with this object, beside its target.</summary>
    public Tween TiedTo(object thing) => With(() => Tie = thing);

    /// <summary>Waits for <see cref="Play"/>.</summary>
    public Tween Paused() => With(() => IsPlaying = false);

    public Tween OnStep(Action action) => With(() => Stepped += action);

    /// <summary>Several run in the order in which they were added.</summary>
    public Tween OnEnd(Action action) => With(() => (_onEnd ??= []).Add(action));

    // ---- control

    /// <summary>Goes on; a finished one stays finished.</summary>
    public void Play()
    {
        if (IsOver || IsPlaying)
            return;
        IsPlaying = true;
        _last = Now;
    }

    public void Pause() => IsPlaying = false;

    /// <summary>Stops where it is, also while it waits in a sequence, whose times stay as they are.</summary>
    public void Kill() => Finish(raise: false);

    /// <summary>Goes to the end value and raises every end, inner ones too, before it returns. An endless one ends its present round.</summary>
    public void Complete()
    {
        if (IsOver)
            return;
        if (IsLost)
        {
            Kill();
            return;
        }

        var local = Math.Max(_time - _delay, 0);
        var rounds = _loops != Endless ? _loops : Length > 0 ? (int)Math.Floor(local / Length) + 1 : 1;
        _loops = rounds;
        Seek(WholeLength);
    }

    public TaskAwaiter GetAwaiter() => Ended.GetAwaiter();

    /// <summary>Completes with the tween; a killed one ends it as cancelled.</summary>
    public Task Ended
    {
        get
        {
            _ended ??= new TaskCompletionSource();
            if (IsOver)
                _ended.TrySetResult();
            return _ended.Task;
        }
    }

    // ---- running

    /// <summary>True when there is nothing left to move.</summary>
    internal virtual bool IsLost => Target is ISceneThing { IsGone: true } || Tie is ISceneThing { IsGone: true };

    internal void Begin(Tweens owner)
    {
        Owner = owner;
        _last = Now;
    }

    internal void Step()
    {
        if (!IsPlaying)
            return;
        var now = Now;
        var passed = now - _last;
        _last = now;
        Seek(_time + passed);
    }

    /// <summary>Moves to a time since the very beginning, delay and loops included. Time only runs forwards.</summary>
    internal void Seek(double time)
    {
        if (IsOver)
            return;
        if (IsLost)
        {
            Finish(raise: false);
            return;
        }

        _time = time;
        var local = time - _delay;
        if (local < 0)
            return;
        if (!HasStarted)
        {
            HasStarted = true;
            Start();
        }

        var length = Length;
        var over = _loops != Endless && local >= length * _loops;
        int round;
        double inRound;
        if (over)
        {
            round = Math.Max(_loops - 1, 0);
            inRound = length;
        }
        else
        {
            round = length > 0 ? (int)(local / length) : 0;
            inRound = length > 0 ? local - round * length : 0;
        }

        MoveTo(inRound, round, _loopKind == LoopKind.ThereAndBack && round % 2 == 1);
        if (IsOver)
            return;
        Owner.Guard(Stepped);
        if (over)
            Finish(raise: true);
    }

    private protected abstract void Start();

    /// <param name="time">Seconds within the round.</param>
    private protected abstract void MoveTo(double time, int round, bool backwards);

    /// <summary>The next moment behind this one at which something starts or ends; infinite when nothing does.</summary>
    internal virtual double NextEvent(double after)
    {
        if (IsOver)
            return double.PositiveInfinity;
        if (after < _delay)
            return _delay;
        return after < WholeLength ? WholeLength : double.PositiveInfinity;
    }

    private protected double Delay => _delay;

    /// <summary>Shows the value of a moment without raising anything: for a sequence that runs backwards or anew.</summary>
    internal virtual void Show(double time)
    {
        if (!HasStarted)
            return;
        var local = Math.Clamp(time - _delay, 0, Length * Math.Max(_loops, 1));
        var round = Length > 0 ? Math.Min((int)(local / Length), Math.Max(_loops, 1) - 1) : 0;
        MoveTo(local - round * Length, round, _loopKind == LoopKind.ThereAndBack && round % 2 == 1);
    }

    /// <summary>Lets a part of a looping sequence run again from its first start value.</summary>
    internal virtual void Rewind()
    {
        IsOver = false;
        _time = 0;
    }

    private double Now => _isUnscaled ? Owner.World.Clock.RealNow : Owner.World.Clock.Now;

    private Tween With(Action change)
    {
        change();
        return this;
    }

    private void Finish(bool raise)
    {
        if (IsOver)
            return;
        IsOver = true;
        IsPlaying = false;
        Ending(raise);
        if (!raise)
        {
            _ended?.TrySetCanceled();
            return;
        }

        for (var i = 0; i < _onEnd?.Count; i++)
            Owner.Guard(_onEnd[i]);
        _ended?.TrySetResult();
    }

    private protected virtual void Ending(bool raise) { }
}
