namespace Engine;

/// <summary>
/// Prevents players from accidentally pressing a button that costs something. A press only counts after the button
/// could be read for a moment without being pressed. Players who pay repeatedly don't have to wait again while the
/// button stays the same.
/// </summary>
internal sealed class ReadingTime : SceneComponent
{
    private const double Needed = 0.7;
    private const double TimeBetweenLooks = 0.1;
    private const float ReadableAlpha = 0.9f;

    /// <summary>
    /// The points, as parts of the button's size, that are tested for visibility. At the edge of a list only a corner
    /// may be visible.
    /// </summary>
    private static readonly Vector2[] Spots = [new(0.5f), new(0.2f), new(0.8f), new(0.2f, 0.8f), new(0.8f, 0.2f)];

    private double _quietSince = double.PositiveInfinity;
    private double _nextLook;
    private bool _isChosen;

    /// <summary>Call it when the button does something else or has another price.</summary>
    public void Restart() => (_quietSince, _nextLook, _isChosen) = (double.PositiveInfinity, 0, false);

    public bool TakesPress()
    {
        var now = World.Clock.RealNow;
        _isChosen |= now - _quietSince >= Needed;
        if (_quietSince <= now)
            _quietSince = now;
        return _isChosen;
    }

    protected override void WhenDisabled() => Restart();

    protected override void Frame()
    {
        var now = World.Clock.RealNow;
        if (now < _nextLook)
            return;
        _nextLook = now + TimeBetweenLooks;
        if (!IsReadable())
            Restart();
        else if (_quietSince > now)
            _quietSince = now;
    }

    private bool IsReadable()
    {
        var alpha = 1f;
        for (var at = SceneObject; at is not null; at = at.Parent)
            alpha *= at.Get<CanvasGroup>()?.Alpha ?? 1;
        if (alpha < ReadableAlpha)
            return false;
        foreach (var spot in Spots)
        {
            if (IsSeenAt(spot))
                return true;
        }

        return false;
    }

    private bool IsSeenAt(Vector2 share)
    {
        var corners = ((UiRect)Transform).Corners;
        var (low, high) = (corners.LowerLeft, corners.UpperRight);
        var top = World.Canvases.Find(new Vector2(float.Lerp(low.X, high.X, share.X), float.Lerp(low.Y, high.Y, share.Y)));
        // An invisible element hides nothing.
        if (top is HitArea)
            return true;
        var at = top?.SceneObject;
        while (at is not null && at != SceneObject)
            at = at.Parent;
        return at is not null;
    }
}
