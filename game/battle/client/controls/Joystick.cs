/*
 * Joins a stick's events with the pointer callbacks that drive them, so that users can take a
 * FixedJoystick or the FloatJoystickDecorator around one alike.
 */
namespace Vortane.Core.Systems.Input.UI;

/// <inheritdoc cref="IJoystick"/>
public abstract class Joystick : Component, IJoystick, IPointerDown, IDrag, IPointerUp
{
    public abstract SceneEvent<Vector2> JoystickDragEvent { get; }
    public abstract SceneEvent JoystickDownEvent { get; }
    public abstract SceneEvent JoystickUpEvent { get; }

    public abstract void PointerDown(PointerEvent? pointer);
    public abstract void Drag(PointerEvent? pointer);
    public abstract void PointerUp(PointerEvent? pointer);
}
