namespace Vortane.Core.Systems.Input.UI;

/// <summary>A stick drawn on the screen.</summary>
public interface IJoystick
{
    /// <summary>Its deflection: up to 1 in length.</summary>
    SceneEvent<Vector2> JoystickDragEvent { get; }

    SceneEvent JoystickDownEvent { get; }
    SceneEvent JoystickUpEvent { get; }
}
