namespace Engine;

/// <summary>
/// Shows a part of larger content, which players drag or move with the mouse wheel. The content stops at its ends. When
/// it is released in motion, it continues and slows down. While the component is switched off, players can't drag it,
/// but code can still move the content.
/// </summary>
public sealed class ScrollView : SceneComponent, IDragStart, IDrag, IDragEnd, IScroll
{
    /// <summary>The part of the speed that is left one second after the release.</summary>
    private const float SpeedKept = 0.135f;

    /// <summary>In units per second. Slower content stops.</summary>
    private const float Rest = 1;

    /// <summary>How quickly the content follows the mouse wheel, per second.</summary>
    private const float WheelSpeed = 18;

    [Authored] private UiRect _content = null!;
    [Authored] private UiRect _viewport = null!;
    [Authored] private bool _horizontal;
    [Authored] private bool _vertical = true;
    [Authored] private ScrollBar? _bar;

    private bool _isDragged;
    private bool _hasMadeRoom;
    private Vector2 _way;

    /// <summary>How far the mouse wheel still moves the content. At once, a notch would be too far for the eye to follow.</summary>
    private Vector2 _wheelWay;

    public UiRect Content
    {
        get => _content;
        set => _content = value;
    }

    public UiRect Viewport
    {
        get => _viewport;
        set => _viewport = value;
    }

    public bool Horizontal
    {
        get => _horizontal;
        set => _horizontal = value;
    }

    public bool Vertical
    {
        get => _vertical;
        set => _vertical = value;
    }

    /// <summary>Is at the right edge, where the content leaves space for it, or at the lower edge.</summary>
    public ScrollBar? Bar
    {
        get => _bar;
        set => _bar = value;
    }

    /// <summary>In units per second. It is exactly 0 at rest and while only code moves the content.</summary>
    public Vector2 Velocity { get; private set; }

    /// <summary>From 0 to 1 on each axis: 0 is the left or lower end, 1 the right or upper one.</summary>
    public Vector2 Position
    {
        get
        {
            var (hidden, room) = (Hidden, Room);
            return new Vector2(room.X > 0 ? hidden.X / room.X : 0, room.Y > 0 ? 1 - hidden.Y / room.Y : 1);
        }
        set
        {
            var (hidden, room) = (Hidden, Room);
            MoveBy(new Vector2(hidden.X - value.X * room.X, (1 - value.Y) * room.Y - hidden.Y));
        }
    }

    /// <summary>How much of the content is hidden beyond the left and the upper edge of the viewport.</summary>
    private Vector2 Hidden
    {
        get
        {
            var (view, content) = (_viewport.Rect, _content.Rect);
            var corner = _viewport.PointToLocal(_content.PointToWorld(new Vector3(content.Left, content.Top, 0)));
            return new Vector2(view.Left - corner.X, corner.Y - view.Top);
        }
    }

    /// <summary>How much longer than the viewport the content is.</summary>
    private Vector2 Room => Vector2.Max(_content.Size - _viewport.Size, Vector2.Zero);

    public void Stop() => Velocity = _wheelWay = Vector2.Zero;

    void IDragStart.DragStart(PointerEvent? pointer)
    {
        _isDragged = true;
        _way = _wheelWay = Vector2.Zero;
    }

    void IDrag.Drag(PointerEvent? pointer)
    {
        if (pointer is not null)
            _way += MoveBy(Allowed(pointer.Delta) / _viewport.WorldScale.X);
    }

    void IDragEnd.DragEnd(PointerEvent? pointer) => _isDragged = false;

    void IScroll.Scroll(PointerEvent? pointer)
    {
        if (pointer is null)
            return;
        Velocity = Vector2.Zero;
        // A mouse wheel only scrolls up and down, and fingers on a trackpad never move quite straight.
        var way = pointer.Delta;
        _wheelWay += Allowed(_vertical || MathF.Abs(way.X) > MathF.Abs(way.Y) ? way : new Vector2(-way.Y, 0)) / _viewport.WorldScale.X;
    }

    protected override void WhenStarted() => ShowBar();

    protected override void LateFrame()
    {
        Run();
        ShowBar();
    }

    private void ShowBar()
    {
        if (_bar is null)
            return;
        var (axis, content, view) = (_vertical ? 1 : 0, _content.Size, _viewport.Size);
        var wasThere = _bar.SceneObject.Active;
        _bar.Show(this, content[axis] > view[axis] + 0.5f ? view[axis] / content[axis] : 1);
        if (!_vertical || wasThere == _bar.SceneObject.Active && _hasMadeRoom)
            return;
        _hasMadeRoom = true;
        var room = _bar.SceneObject.Active ? ((UiRect)_bar.Transform).Size.X + Theme.BuiltIn.Spacing("s") : 0;
        _content.SizeDelta = _content.SizeDelta with { X = -room };
        _content.AnchoredPosition = _content.AnchoredPosition with { X = -room * _content.Pivot.X };
    }

    private void Run()
    {
        var delta = World.Clock.RealDelta;
        if (_isDragged && delta > 0)
        {
            // If the finger rests before it is lifted, the content stays where it is.
            Velocity = Vector2.Lerp(Velocity, _way / delta, MathF.Min(delta * 15, 1));
            _way = Vector2.Zero;
            if (Velocity.Length() < Rest)
                Stop();
        }
        else if (World.Pointers.Holds(SceneObject))
        {
            // Touching a moving list stops it.
            Stop();
        }
        else if (Velocity != Vector2.Zero)
        {
            var moved = MoveBy(Velocity * delta);
            Velocity *= MathF.Pow(SpeedKept, delta);
            if (Velocity.Length() < Rest || moved == Vector2.Zero && delta > 0)
                Stop();
        }
        else
        {
            var way = _wheelWay.Length() < Rest ? _wheelWay : _wheelWay * MathF.Min(delta * WheelSpeed, 1);
            _wheelWay -= way;
            // Even without a way, because the content may have become shorter.
            if (MoveBy(way) == Vector2.Zero && delta > 0)
                _wheelWay = Vector2.Zero;
        }
    }

    protected override void WhenDisabled()
    {
        _isDragged = false;
        Stop();
    }

    private Vector2 Allowed(Vector2 way) => new(_horizontal ? way.X : 0, _vertical ? way.Y : 0);

    /// <summary>Moves the content as far as its ends allow, and returns that distance.</summary>
    private Vector2 MoveBy(Vector2 way)
    {
        var (hidden, room) = (Hidden, Room);
        way = new Vector2(
            hidden.X - Math.Clamp(hidden.X - way.X, 0, room.X),
            Math.Clamp(hidden.Y + way.Y, 0, room.Y) - hidden.Y);
        if (way.LengthSquared() > 1e-6f)
            _content.AnchoredPosition += way;
        return way;
    }
}
