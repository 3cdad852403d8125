namespace Engine;

/// <summary>
/// Passes presses and movements of fingers and the mouse to the interface. What is reported here is handled at the
/// beginning of the next tick, in order, so that a press takes effect in that tick.
/// </summary>
public sealed class Pointers
{
    /// <summary>
    /// In units of the interface: after a finger has moved this far, it drags a list instead of pressing something in
    /// it.
    /// </summary>
    private const float DragStart = 10;

    /// <summary>The longest time, in seconds, between a click and the next press at the same point for a double click.</summary>
    private const double DoubleClickTime = 0.4;

    private readonly World _world;
    private readonly List<Finger> _fingers = [];
    private readonly List<Report> _reports = [];
    private readonly PointerEvent _wheel = new(0);
    private Vector2? _mouse;
    private SceneObject? _hovered;
    private Tapped _lastTap = Tapped.None;

    internal Pointers(World world) => _world = world;

    private enum ReportKind : byte
    {
        Down,
        Move,
        Up,
        Scroll,
    }

    /// <summary>The object under the mouse that reacts to it.</summary>
    public SceneObject? Hovered => IsThere(_hovered) ? _hovered : null;

    /// <param name="id">The number of the finger; 0 for the mouse.</param>
    /// <param name="position">In pixels, from the lower left.</param>
    public void Down(int id, Vector2 position) => _reports.Add(new(ReportKind.Down, id, position, default));

    public void Move(int id, Vector2 position) => _reports.Add(new(ReportKind.Move, id, position, default));

    public void Up(int id, Vector2 position) => _reports.Add(new(ReportKind.Up, id, position, default));

    /// <summary>Reports a turn of the mouse wheel at a point.</summary>
    /// <param name="way">How far the content at that point should move, in pixels.</param>
    public void Scroll(Vector2 position, Vector2 way) => _reports.Add(new(ReportKind.Scroll, 0, position, way));

    public void Tap(Vector2 position)
    {
        Down(0, position);
        Up(0, position);
    }

    /// <summary>Taps the middle of something.</summary>
    public void Tap(UiRect target) => Tap(MiddleOf(target));

    /// <summary>
    /// Whether a tap on the middle of an element would press it or a part of it, because nothing else covers it there.
    /// </summary>
    public bool Reaches(UiRect target)
    {
        if (!IsThere(target.SceneObject))
            return false;
        var pressed = Nearest<IClick, IClick>(_world.Canvases.Find(MiddleOf(target))?.SceneObject);
        if (pressed?.Get<Button>() is { Interactable: false })
            return false;
        while (pressed is not null && pressed != target.SceneObject)
            pressed = pressed.Parent;
        return pressed is not null;
    }

    /// <summary>Whether a finger is on something that would drag this object.</summary>
    public bool Holds(SceneObject target)
    {
        foreach (var finger in _fingers)
        {
            if (finger.Dragged == target)
                return true;
        }

        return false;
    }

    internal void Dispatch()
    {
        foreach (var finger in _fingers)
            finger.ForgetGone();
        // Not with foreach, because a handler can report something itself.
        for (var i = 0; i < _reports.Count; i++)
        {
            var (kind, id, position, way) = _reports[i];
            if (id == 0)
                _mouse = position;
            switch (kind)
            {
                case ReportKind.Down: Press(id, position); break;
                case ReportKind.Move when FindFinger(id) is { } finger: Move(finger, position); break;
                case ReportKind.Up when FindFinger(id) is { } finger: Release(finger, position); break;
                case ReportKind.Scroll: ScrollAt(position, way); break;
            }
        }

        _reports.Clear();
        FollowMouse();
    }

    /// <summary>Updates the object under the mouse, even if the mouse rests and the objects move.</summary>
    private void FollowMouse()
    {
        // While the mouse turns the view, its position is invisible.
        var over = _mouse is { } position && !_world.Input.MouseTurnsView ? Nearest<IHover, IHover>(_world.Canvases.Find(position)?.SceneObject) : null;
        if (over == _hovered)
            return;
        var former = _hovered;
        _hovered = over;
        Notify<IHover>(former, null, static (handler, _) => handler.Hover(false));
        Notify<IHover>(over, null, static (handler, _) => handler.Hover(true));
    }

    private void Press(int id, Vector2 position)
    {
        // If there is a second press without a release in between, the release was lost.
        if (FindFinger(id) is { } lost)
            Release(lost, lost.Event.Position);
        var hit = _world.Canvases.Find(position)?.SceneObject;
        var finger = new Finger(id)
        {
            Pressed = Nearest<IPointerDown, IPointerUp>(hit),
            Clicked = Nearest<IClick, IClick>(hit),
            Dragged = Nearest<IDrag, IDragStart>(hit),
            Start = position,
            From = position,
        };
        finger.Event.Position = position;
        finger.Hit = finger.Clicked;
        // The second click of a double click must not end the text input that the first one has begun.
        if (IsSecond(finger))
            KeepDoubleClickTogether(finger);
        else
            EndTextInput(finger);
        _fingers.Add(finger);
        Notify<IPointerDown>(finger.Pressed, finger.Event, static (handler, pointer) => handler.PointerDown(pointer));
    }

    /// <summary>
    /// The second click of a double click goes to the object of the first one. If something else is there by now, it
    /// does nothing.
    /// </summary>
    private void KeepDoubleClickTogether(Finger finger)
    {
        if (finger.Clicked is null || finger.Clicked == _lastTap.Target)
            return;
        if (finger.Pressed == finger.Clicked)
            finger.Pressed = null;
        finger.Clicked = null;
        finger.IsStray = true;
    }

    private bool IsSecond(Finger finger) =>
        // Building a screen can take longer than a double click, whose second half is only reported after that.
        _world.Clock.RealBefore - _lastTap.Time < DoubleClickTime && IsNear(finger.Start, _lastTap.Position);

    private bool IsNear(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < DragStart * _world.Canvases.Scale;

    private void Move(Finger finger, Vector2 position)
    {
        if (position == finger.Event.Position)
            return;
        finger.Event.Position = position;
        if (!IsThere(finger.Dragged))
            return;
        var isFar = !IsNear(position, finger.Start);
        // A player who drags a list doesn't want to press the card under the finger.
        if (isFar && finger.Clicked != finger.Dragged)
            finger.Clicked = null;
        if (!finger.IsDragging)
        {
            if (finger.Dragged != finger.Pressed)
            {
                if (!isFar)
                    return;
                finger.Event.Delta = default;
                Notify<IPointerUp>(finger.Pressed, finger.Event, static (handler, pointer) => handler.PointerUp(pointer));
                finger.Pressed = null;
                finger.Clicked = null;
            }

            finger.IsDragging = true;
            finger.Event.Delta = position - finger.From;
            Notify<IDragStart>(finger.Dragged, finger.Event, static (handler, pointer) => handler.DragStart(pointer));
        }

        finger.Event.Delta = position - finger.From;
        finger.From = position;
        Notify<IDrag>(finger.Dragged, finger.Event, static (handler, pointer) => handler.Drag(pointer));
    }

    private void Release(Finger finger, Vector2 position)
    {
        Move(finger, position);
        _fingers.Remove(finger);
        // A tap on an empty place doesn't begin a double click, because the next one may be the first on something that
        // has just appeared there.
        _lastTap = finger.Hit is null || finger.IsStray || finger.IsDragging ? Tapped.None : new Tapped(_world.Clock.RealNow, position, finger.Hit);
        finger.Event.Delta = default;
        Notify<IPointerUp>(finger.Pressed, finger.Event, static (handler, pointer) => handler.PointerUp(pointer));
        if (IsThere(finger.Clicked) && Nearest<IClick, IClick>(_world.Canvases.Find(position)?.SceneObject) == finger.Clicked)
            Notify<IClick>(finger.Clicked, finger.Event, static (handler, pointer) => handler.Click(pointer));
        if (finger.IsDragging)
            Notify<IDragEnd>(finger.Dragged, finger.Event, static (handler, pointer) => handler.DragEnd(pointer));
    }

    private void ScrollAt(Vector2 position, Vector2 way)
    {
        _wheel.Position = position;
        _wheel.Delta = way;
        Notify<IScroll>(Nearest<IScroll, IScroll>(_world.Canvases.Find(position)?.SceneObject), _wheel, static (handler, pointer) => handler.Scroll(pointer));
    }

    /// <summary>Ends text input when the player touches something else.</summary>
    private void EndTextInput(Finger finger)
    {
        if (_world.Input.TextFocus is SceneComponent field && field.SceneObject != finger.Pressed && field.SceneObject != finger.Clicked)
            _world.Input.TextFocus = null;
    }

    private Finger? FindFinger(int id)
    {
        foreach (var finger in _fingers)
        {
            if (finger.Event.Id == id)
                return finger;
        }

        return null;
    }

    private static Vector2 MiddleOf(UiRect target)
    {
        var middle = (target.Corners.LowerLeft + target.Corners.UpperRight) / 2;
        return new Vector2(middle.X, middle.Y);
    }

    private static bool IsThere([NotNullWhen(true)] SceneObject? target) => target is { IsGone: false, ActiveInScene: true };

    /// <summary>Finds the nearest object, at or above this one, that implements one of two interfaces.</summary>
    private static SceneObject? Nearest<T1, T2>(SceneObject? at)
    {
        for (; at is not null; at = at.Parent)
        {
            foreach (var component in at.ComponentList)
            {
                if (component is T1 or T2 && component.IsOn && !component.IsDoomed)
                    return at;
            }
        }

        return null;
    }

    private void Notify<T>(SceneObject? target, PointerEvent? pointer, Action<T, PointerEvent?> call)
    {
        if (!IsThere(target))
            return;
        var components = target.ComponentList;
        // Not with foreach, because a handler can add and remove components.
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not T handler || !components[i].IsOn || components[i].IsDoomed)
                continue;
            try
            {
                call(handler, pointer);
            }
            catch (Exception failure)
            {
                _world.Log.Exception(failure, components[i].ToString());
            }
        }
    }

    private readonly record struct Tapped(double Time, Vector2 Position, SceneObject? Target)
    {
        public static readonly Tapped None = new(double.NegativeInfinity, default, null);
    }

    private readonly record struct Report(ReportKind Kind, int Id, Vector2 Position, Vector2 Way);

    /// <summary>A finger on the screen and what it has touched.</summary>
    private sealed class Finger(int id)
    {
        public readonly PointerEvent Event = new(id);
        public SceneObject? Pressed, Clicked, Dragged;

        /// <summary>The object that it would have clicked when it was pressed.</summary>
        public SceneObject? Hit;

        /// <summary>Whether it is the second click of a double click, on something that wasn't there for the first one.</summary>
        public bool IsStray;

        public Vector2 Start;

        /// <summary>The position of the last event for the dragged object.</summary>
        public Vector2 From;

        public bool IsDragging;

        /// <summary>
        /// Forgets objects that have been inactive since. They have already reset themselves, so they get no more
        /// events of this finger.
        /// </summary>
        public void ForgetGone()
        {
            if (!IsThere(Pressed))
                Pressed = null;
            if (!IsThere(Clicked))
                Clicked = null;
            if (!IsThere(Dragged))
                Dragged = null;
        }
    }
}
