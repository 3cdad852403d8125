/*
 * Wraps a FixedJoystick so that its container follows the finger, while the stick's own events are
 * exposed unchanged. On a press or drag it first moves the container and then passes the pointer
 * to the handlers collected from the stick's object when this component was created. Handlers
 * added later receive nothing from it.
 */
namespace Vortane.Core.Systems.Input.UI;

/// <summary>Moves another stick to where the finger touches, and pulls it along when the finger goes too far.</summary>
public sealed class FloatJoystickDecorator : Joystick
{
    [Authored, Fill(From.Own | From.Children)] private FixedJoystick _joystick = null!;

    private IPointerDown[] _downHandlers = [];
    private IDrag[] _dragHandlers = [];
    private IPointerUp[] _upHandlers = [];

    public override SceneEvent<Vector2> JoystickDragEvent => _joystick.JoystickDragEvent;
    public override SceneEvent JoystickDownEvent => _joystick.JoystickDownEvent;
    public override SceneEvent JoystickUpEvent => _joystick.JoystickUpEvent;

    public override void PointerDown(PointerEvent? pointer)
    {
        if (pointer is null)
            return;
        // Comes before the handlers, because the stick measures its deflection from the
        // container's position.
        _joystick.Container.Position = new Vector3(pointer.Position, 0);
        foreach (var handler in _downHandlers)
            handler.PointerDown(pointer);
    }

    public override void Drag(PointerEvent? pointer)
    {
        if (pointer is null)
            return;
        Pull(pointer.Position);
        foreach (var handler in _dragHandlers)
            handler.Drag(pointer);
    }

    public override void PointerUp(PointerEvent? pointer)
    {
        foreach (var handler in _upHandlers)
            handler.PointerUp(pointer);
    }

    protected override void WhenCreated()
    {
        _downHandlers = Handlers<IPointerDown>();
        _dragHandlers = Handlers<IDrag>();
        _upHandlers = Handlers<IPointerUp>();
    }

    /// <summary>
    /// This component may be on the stick's object itself; without the filter it would call itself
    /// endlessly.
    /// </summary>
    private T[] Handlers<T>() where T : class => [.. _joystick.SceneObject.GetAllBelow<T>(inactive: true).Where(handler => !ReferenceEquals(handler, this))];

    /// <summary>Keeps the finger at the stick's edge.</summary>
    private void Pull(Vector2 finger)
    {
        var container = _joystick.Container;
        // Half the width, scaled to the units of the container's position.
        var radius = container.Rect.Width / 2 * container.WorldScale.X;
        var centre = new Vector2(container.Position.X, container.Position.Y);
        var way = finger - centre;
        // With a radius of 100 and the finger 150 to the right of the centre, the container moves
        // 50 to the right.
        if (way.Length() > radius)
            container.Position = new Vector3(finger - Vector2.Normalize(way) * radius, 0);
    }
}
