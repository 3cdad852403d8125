namespace Engine;

/// <summary>
/// Tweens and calls along one line of time, itself a tween. Its length is the latest end of what it holds; what
/// is killed inside leaves a gap. It loses no time at its seams.
/// </summary>
public sealed class Sequence : Tween
{
    private readonly List<Item> _items = [];
    private double _end;
    private double _lastStart;
    private double _at = -1;
    private int _round;

    internal override double Length => _end;

    internal override bool IsLost => base.IsLost || _items.Count > 0 && _items.TrueForAll(item => item.Tween is { IsLost: true });

    /// <summary>Follows behind everything so far.</summary>
    public Sequence Append(Tween tween) => Insert(_end, tween);

    /// <summary>Starts together with what was put in last.</summary>
    public Sequence Join(Tween tween) => Insert(_lastStart, tween);

    public Sequence Insert(double at, Tween tween)
    {
        if (double.IsInfinity(tween.WholeLength))
            throw new ArgumentException("An endless tween has no place in a sequence: nothing could follow it.");
        Owner.Adopt(tween);
        tween.Parent = this;
        Add(new Item(at, tween, null));
        _end = Math.Max(_end, at + tween.WholeLength);
        return this;
    }

    /// <summary>A pause behind everything so far.</summary>
    public Sequence Wait(double seconds)
    {
        _lastStart = _end;
        _end += seconds;
        return this;
    }

    /// <summary>Calls behind everything so far.</summary>
    public Sequence Call(Action action) => Call(_end, action);

    public Sequence Call(double at, Action action)
    {
        Add(new Item(at, null, action));
        _end = Math.Max(_end, at);
        return this;
    }

    private void Add(Item item)
    {
        if (HasStarted)
            throw new InvalidOperationException("A sequence that runs already takes nothing more.");
        _lastStart = item.At;
        var index = _items.FindIndex(other => other.At > item.At);
        _items.Insert(index < 0 ? _items.Count : index, item);
    }

    private protected override void Start() { }

    private protected override void MoveTo(double time, int round, bool backwards)
    {
        while (_round < round)
        {
            if (_round % 2 == 0 || !backwards)
                Run(_end);
            _round++;
            if (!backwards)
                RewindItems();
        }

        if (backwards)
        {
            for (var i = _items.Count - 1; i >= 0; i--)
                _items[i].Tween?.Show(_end - time - _items[i].At);
        }
        else
        {
            Run(time);
        }
    }

    /// <summary>Moves forward event by event, so that all ends are raised in the order of their times.</summary>
    private void Run(double time)
    {
        for (var next = NextItemEvent(_at); next < time && !IsOver; next = NextItemEvent(next))
            RunItems(next);
        RunItems(time);
        _at = time;
    }

    private void RunItems(double time)
    {
        for (var i = 0; i < _items.Count && !IsOver; i++)
        {
            var item = _items[i];
            if (item.At > time)
                return;
            if (item.Tween is { } tween)
            {
                tween.Seek(time - item.At);
            }
            else if (!item.IsCalled)
            {
                item.IsCalled = true;
                Owner.Guard(item.Action);
            }
        }
    }

    private double NextItemEvent(double after)
    {
        var next = double.PositiveInfinity;
        foreach (var item in _items)
        {
            if (item.At > after)
                next = Math.Min(next, item.At);
            else if (item.Tween is { } tween)
                next = Math.Min(next, item.At + tween.NextEvent(after - item.At));
        }

        return next;
    }

    internal override double NextEvent(double after) =>
        IsOver || after < Delay ? base.NextEvent(after) : Math.Min(base.NextEvent(after), Delay + NextItemEvent(after - Delay));

    internal override void Rewind()
    {
        base.Rewind();
        _round = 0;
        RewindItems();
    }

    private void RewindItems()
    {
        _at = -1;
        foreach (var item in _items)
        {
            item.IsCalled = false;
            if (item.Tween is { } tween && !item.IsKilled)
                tween.Rewind();
        }

        for (var i = _items.Count - 1; i >= 0; i--)
            _items[i].Tween?.Show(0);
    }

    private protected override void Ending(bool raise)
    {
        if (raise)
            return;
        foreach (var item in _items)
            item.Tween?.Kill();
    }

    internal void CollectOf(object target, List<Tween> into)
    {
        foreach (var item in _items)
            Tweens.CollectOf(item.Tween, target, into);
    }

    private sealed class Item(double at, Tween? tween, Action? action)
    {
        public readonly double At = at;
        public readonly Tween? Tween = tween;
        public readonly Action? Action = action;
        public bool IsCalled;
        public bool IsKilled => Tween is { IsOver: true } killed && killed.Ended.IsCanceled;
    }
}
