namespace Engine;

/// <summary>
/// Changes a value over time. Nothing happens within the call that creates it: it starts when the world next updates its
/// tweens, or after its delay. The start value is read when it starts.
/// <para><see cref="Kill"/> leaves the value as it is and raises no end events; <see cref="Complete"/> sets the end
/// value and raises all of them. If the target is destroyed, the tween ends without events.</para>
/// </summary>
public abstract class Tween
{
    public const int Endless = -1;

    /// <summary>Times with a smaller difference count as equal, because sums of many floats are not exact.</summary>
    private protected const double Slack = 1e-6;

    private List<Action>? _onStep, _onEnd;
    private TaskCompletionSource? _ended;
    private double _delay;
    private int _loops = 1;
    private LoopKind _loopKind;
    private bool _isUnscaled, _isKilled;
    private double _last;
    private double _time;

    internal Tweens Owner = null!;
    internal object? Target;
    private object? _tie;

    /// <summary>The sequence that contains it and controls its time, or null.</summary>
    internal Sequence? Parent;

    private protected Ease Shape { get; private set; }

    /// <summary>The length of one round.</summary>
    private protected abstract double Length { get; }

    internal double WholeLength => _delay + (_loops == Endless ? double.PositiveInfinity : Length * _loops);

    /// <summary>Whether it isn't paused or over.</summary>
    public bool IsPlaying { get; private set; } = true;

    public bool IsOver { get; private set; }

    private protected bool HasStarted { get; private set; }

    // ---- options

    public Tween Eased(Ease ease)
    {
        Shape = ease;
        return this;
    }

    /// <summary>Sets the seconds before it starts. The start value is read after them.</summary>
    public Tween Delayed(double seconds)
    {
        _delay = Math.Max(seconds, 0);
        return this;
    }

    public Tween Looped(int rounds = Endless, LoopKind kind = LoopKind.Restart)
    {
        (_loops, _loopKind) = (rounds == Endless ? Endless : Math.Max(rounds, 1), kind);
        return this;
    }

    /// <summary>Makes it run in real time, even while the game is paused.</summary>
    public Tween Unscaled()
    {
        _isUnscaled = true;
        _last = Now;
        return this;
    }

    /// <summary>Ends it without an event when this object is destroyed, in addition to its target.</summary>
    public Tween TiedTo(object thing)
    {
        _tie = thing;
        return this;
    }

    /// <summary>Creates it paused: it starts with <see cref="Play"/>.</summary>
    public Tween Paused()
    {
        Pause();
        return this;
    }

    public Tween OnStep(Action action)
    {
        (_onStep ??= []).Add(action);
        return this;
    }

    /// <summary>Adds an action for the end. Several run in the order in which they were added.</summary>
    public Tween OnEnd(Action action)
    {
        (_onEnd ??= []).Add(action);
        return this;
    }

    // ---- control

    /// <summary>Continues the tween, unless it is over.</summary>
    public void Play()
    {
        if (IsOver || IsPlaying)
            return;
        IsPlaying = true;
        _last = Now;
    }

    public void Pause() => IsPlaying = false;

    /// <summary>
    /// Stops the tween at its current value. If it waits in a sequence, the times of the sequence stay the same.
    /// </summary>
    public void Kill()
    {
        Finish(isKilled: true);
        // In a looping sequence it may only be over for this round, and must not run in the next one.
        _isKilled |= Parent is { IsOver: false };
    }

    /// <summary>
    /// Sets the end value and raises all end events, including inner ones, before it returns. An endless tween ends its
    /// current round.
    /// </summary>
    public void Complete()
    {
        if (_loops == Endless)
            _loops = PlaceAt(_time).Round + 1;
        Seek(WholeLength);
    }

    /// <summary>
    /// Starts the tween again from the beginning, with everything it contains. Start values are read again. This is for
    /// frequent movements, to avoid a new tween each time.
    /// </summary>
    public void Restart()
    {
        Kill();
        Reset();
        _last = Now;
        Owner.Keep(this);
    }

    /// <summary>
    /// Await this to wait for the end. If the tween is killed, the task is cancelled. The tween itself can't be
    /// awaited, because the compiler would then demand it wherever asynchronous code only starts one.
    /// </summary>
    public Task Ended
    {
        get
        {
            _ended ??= new TaskCompletionSource();
            if (IsOver)
                CompleteTask();
            return _ended.Task;
        }
    }

    // ---- running

    /// <summary>Whether its target, or the object that it is tied to, no longer exists.</summary>
    internal virtual bool IsLost => Target is ISceneThing { IsGone: true } || _tie is ISceneThing { IsGone: true };

    /// <summary>Calls the action for this tween if it belongs to the target, and for all such tweens inside it.</summary>
    internal virtual void EachOf(object target, Action<Tween> action)
    {
        if (ReferenceEquals(Target, target))
            action(this);
    }

    internal void Begin(Tweens owner, object? target)
    {
        (Owner, Target) = (owner, target);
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

    /// <summary>Runs forwards to a time since the beginning, including delay and loops.</summary>
    internal void Seek(double time)
    {
        if (IsOver)
            return;
        if (IsLost)
        {
            Kill();
            return;
        }

        _time = time;
        if (time < _delay - Slack)
            return;
        try
        {
            if (!HasStarted)
                Start();
            HasStarted = true;
            var (round, progress) = PlaceAt(time);
            MoveTo(round, progress);
        }
        catch (Exception failure)
        {
            // It would fail again in every tick.
            Owner.World.Log.Exception(failure, $"A tween of {Target ?? "no target"} has failed and is over");
            Kill();
        }

        if (IsOver)
            return;
        Raise(_onStep);
        if (time >= WholeLength - Slack)
            Finish(isKilled: false);
    }

    /// <summary>The next time at which something starts or ends; infinity if there is none.</summary>
    internal double NextEvent(double after)
    {
        if (IsOver || after >= WholeLength - Slack)
            return double.PositiveInfinity;
        return after < _delay - Slack ? _delay : NextEventInRounds(after);
    }

    private protected virtual double NextEventInRounds(double after) => WholeLength;

    /// <summary>Sets the values for a time without raising events, for a sequence that runs backwards.</summary>
    internal void Show(double time)
    {
        if (HasStarted && !_isKilled && !IsLost)
            Pose(time < _delay ? 0 : PlaceAt(time).Progress);
    }

    /// <summary>Prepares a part of a looping sequence to run again, from its first start value.</summary>
    internal virtual void Rewind()
    {
        IsOver = _isKilled;
        _time = 0;
    }

    /// <summary>Resets it to the state before its start.</summary>
    internal virtual void Reset()
    {
        IsPlaying = true;
        IsOver = HasStarted = _isKilled = false;
        _time = 0;
        _ended = null;
    }

    private protected virtual void Start() { }

    /// <param name="progress">0 to 1, from the start value to the end value, whichever way this round runs.</param>
    private protected virtual void MoveTo(int round, double progress) => Pose(progress);

    /// <summary>Sets the values for a progress.</summary>
    private protected abstract void Pose(double progress);

    private protected virtual void WhenKilled() { }

    private protected bool IsBackwards(int round) => _loopKind == LoopKind.ThereAndBack && round % 2 == 1;

    /// <summary>The start of the round that contains a time.</summary>
    private protected double RoundStart(double time, out int round)
    {
        round = PlaceAt(time + Slack).Round;
        return _delay + round * Length;
    }

    private (int Round, double Progress) PlaceAt(double time)
    {
        var (round, progress) = (0, 1d);
        if (time >= WholeLength - Slack)
        {
            round = _loops - 1;
        }
        else if (Length > 0)
        {
            var rounds = Math.Max(time - _delay, 0) / Length;
            round = (int)rounds;
            progress = rounds - round;
        }

        return (round, IsBackwards(round) ? 1 - progress : progress);
    }

    private double Now => _isUnscaled ? Owner.World.Clock.RealNow : Owner.World.Clock.Now;

    private void Finish(bool isKilled)
    {
        if (IsOver)
            return;
        (IsOver, IsPlaying, _isKilled) = (true, false, isKilled);
        if (isKilled)
            WhenKilled();
        else
            Raise(_onEnd);
        CompleteTask();
    }

    private void CompleteTask()
    {
        if (_isKilled)
            _ended?.TrySetCanceled();
        else
            _ended?.TrySetResult();
    }

    private void Raise(List<Action>? actions)
    {
        for (var i = 0; i < actions?.Count; i++)
        {
            try
            {
                actions[i]();
            }
            catch (Exception failure)
            {
                Owner.World.Log.Exception(failure);
            }
        }
    }
}
