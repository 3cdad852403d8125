namespace Engine;

/// <summary>
/// A tween that contains other tweens and calls at certain times. Its length is the end of the last one; a killed tween
/// leaves a gap. No time is lost between consecutive tweens. When the sequence runs backwards, values return the same
/// way, but calls and end events are only raised when it runs forwards.
/// </summary>
public sealed class Sequence : Tween
{
    /// <summary>In the order of their times.</summary>
    private readonly List<Item> _items = [];

    private double _length;
    private double _lastStart;

    /// <summary>The position in the current round.</summary>
    private double _at = -1;

    private int _round;

    private protected override double Length => _length;

    /// <summary>It ends when all targets are gone, even if there are calls left.</summary>
    internal override bool IsLost
    {
        get
        {
            var hadTargets = false;
            foreach (var item in _items)
            {
                if (item.Tween is Gap)
                    continue;
                if (!item.Tween.IsLost)
                    return base.IsLost;
                hadTargets = true;
            }

            return hadTargets || base.IsLost;
        }
    }

    /// <summary>Adds a tween after everything added so far.</summary>
    public Sequence Append(Tween tween) => Insert(_length, tween);

    /// <summary>Adds a tween that starts together with the last one.</summary>
    public Sequence Join(Tween tween) => Insert(_lastStart, tween);

    public Sequence Insert(double at, Tween tween)
    {
        if (double.IsInfinity(tween.WholeLength))
            throw new ArgumentException("An endless tween has no place in a sequence: nothing could follow it.", nameof(tween));
        if (HasStarted)
            throw new InvalidOperationException("Nothing can be added to a sequence that is already running.");
        tween.Parent = this;
        _lastStart = at;
        _length = Math.Max(_length, at + tween.WholeLength);
        var index = _items.FindIndex(other => other.At > at);
        _items.Insert(index < 0 ? _items.Count : index, new Item(at, tween));
        return this;
    }

    /// <summary>Adds a pause after everything added so far.</summary>
    public Sequence Wait(double seconds) => Append(new Gap(Owner, seconds));

    /// <summary>Adds a call after everything added so far.</summary>
    public Sequence Call(Action action) => Call(_length, action);

    public Sequence Call(double at, Action action) => Insert(at, new Gap(Owner, 0).OnEnd(action));

    private protected override void MoveTo(int round, double progress)
    {
        // If a long tick contains several rounds, all of them are played, so that none of their calls is lost.
        while (_round < round && !IsOver)
        {
            Play(_round, IsBackwards(_round) ? 0 : 1);
            _round++;
            if (!IsBackwards(_round))
                BeginRound();
        }

        Play(round, progress);
    }

    private void Play(int round, double progress)
    {
        if (IsBackwards(round))
            Pose(progress);
        else
            Run(progress * _length);
    }

    /// <summary>Goes from one event to the next, so that all end events are raised in order.</summary>
    private void Run(double time)
    {
        for (var next = NextItemEvent(_at); next < time && !IsOver; next = NextItemEvent(next))
            RunItems(next);
        RunItems(time);
        _at = time;
    }

    private void RunItems(double time)
    {
        for (var i = 0; i < _items.Count && _items[i].At <= time + Slack && !IsOver; i++)
            _items[i].Tween.Seek(time - _items[i].At);
    }

    private double NextItemEvent(double after)
    {
        var next = double.PositiveInfinity;
        foreach (var (at, tween) in _items)
            next = Math.Min(next, at > after + Slack ? at : at + tween.NextEvent(after - at));
        return next;
    }

    private protected override double NextEventInRounds(double after)
    {
        var start = RoundStart(after, out var round);
        return start + (IsBackwards(round) ? _length : Math.Min(_length, NextItemEvent(after - start)));
    }

    private protected override void Pose(double progress)
    {
        var time = progress > 0 ? progress * _length : -1;
        // Several tweens may change the same value, so the one that is active at this moment is shown last.
        var i = _items.Count - 1;
        for (; i >= 0 && _items[i].At > time; i--)
            _items[i].Tween.Show(-1);
        for (var started = 0; started <= i; started++)
            _items[started].Tween.Show(time - _items[started].At);
    }

    internal override void Rewind()
    {
        base.Rewind();
        _round = 0;
        BeginRound();
    }

    internal override void Reset()
    {
        base.Reset();
        (_round, _at) = (0, -1);
        foreach (var item in _items)
            item.Tween.Reset();
    }

    private void BeginRound()
    {
        Pose(0);
        _at = -1;
        foreach (var item in _items)
            item.Tween.Rewind();
    }

    private protected override void WhenKilled()
    {
        foreach (var item in _items)
            item.Tween.Kill();
    }

    internal override void EachOf(object target, Action<Tween> action)
    {
        base.EachOf(target, action);
        foreach (var item in _items)
            item.Tween.EachOf(target, action);
    }

    private readonly record struct Item(double At, Tween Tween);

    /// <summary>A pause, or a call if its length is 0.</summary>
    private sealed class Gap : Tween
    {
        public Gap(Tweens owner, double seconds)
        {
            Length = Math.Max(seconds, 0);
            Begin(owner, null);
        }

        private protected override double Length { get; }

        private protected override void Pose(double progress) { }
    }
}
