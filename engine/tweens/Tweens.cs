namespace Engine;

/// <summary>All tweens of a world. They are updated once in each tick, in the order in which they were created.</summary>
public sealed class Tweens
{
    private readonly List<Tween> _running = [];

    internal Tweens(World world) => World = world;

    internal World World { get; }

    /// <param name="target">
    /// The object to which the tween belongs. The tween ends when it is destroyed, and <see cref="KillAll"/> finds it
    /// by this.
    /// </param>
    public Tween To(Func<float> get, Action<float> set, float end, double seconds, object? target = null) =>
        Add(new ValueTween<float>(get, set, end, seconds, static (a, b, t) => a + (b - a) * t), target);

    public Tween To(Func<int> get, Action<int> set, int end, double seconds, object? target = null) =>
        Add(new ValueTween<int>(get, set, end, seconds, static (a, b, t) => (int)MathF.Round(a + (b - a) * t)), target);

    public Tween To(Func<Vector2> get, Action<Vector2> set, Vector2 end, double seconds, object? target = null) =>
        Add(new ValueTween<Vector2>(get, set, end, seconds, static (a, b, t) => a + (b - a) * t), target);

    public Tween To(Func<Vector3> get, Action<Vector3> set, Vector3 end, double seconds, object? target = null) =>
        Add(new ValueTween<Vector3>(get, set, end, seconds, static (a, b, t) => a + (b - a) * t), target);

    public Tween To(Func<Quaternion> get, Action<Quaternion> set, Quaternion end, double seconds, object? target = null) =>
        Add(new ValueTween<Quaternion>(get, set, end, seconds, Quaternion.Slerp), target);

    public Tween To(Func<Color> get, Action<Color> set, Color end, double seconds, object? target = null) =>
        Add(new ValueTween<Color>(get, set, end, seconds, static (a, b, t) => new Color(
            a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t)), target);

    public Sequence Sequence() => (Sequence)Add(new Sequence(), null);

    /// <summary>Kills every tween of a target, whichever code made it.</summary>
    public void KillAll(object target) => EachOf(target, static tween => tween.Kill());

    /// <summary>Completes every tween of a target, whichever code made it.</summary>
    public void CompleteAll(object target) => EachOf(target, static tween => tween.Complete());

    internal void Step()
    {
        // Tweens created meanwhile start in the next tick.
        var count = _running.Count;
        for (var i = 0; i < count; i++)
        {
            if (_running[i].Parent is null)
                _running[i].Step();
        }

        var kept = 0;
        for (var i = 0; i < _running.Count; i++)
        {
            if (_running[i] is { IsOver: false, Parent: null } tween)
                _running[kept++] = tween;
        }

        _running.RemoveRange(kept, _running.Count - kept);
    }

    /// <summary>Adds a tween to those that are updated, unless it is one of them.</summary>
    internal void Keep(Tween tween)
    {
        if (!_running.Contains(tween))
            _running.Add(tween);
    }

    private void EachOf(object target, Action<Tween> action)
    {
        // Tweens created when another one ends are not included.
        var count = _running.Count;
        for (var i = 0; i < count; i++)
        {
            if (_running[i] is { IsOver: false, Parent: null } tween)
                tween.EachOf(target, action);
        }
    }

    private Tween Add(Tween tween, object? target)
    {
        tween.Begin(this, target);
        _running.Add(tween);
        return tween;
    }
}
