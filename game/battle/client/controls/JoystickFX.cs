/*
 * Listens to a stick while enabled and sets the glow's brightness and angle from the position of
 * the handle. Release and enabling return it to the lowest brightness.
 */
namespace Vortane.Core.Systems.Input.UI;

/// <summary>Shows the direction of a stick: a glow that turns with it and becomes brighter.</summary>
public sealed class JoystickFX : Component
{
    [Authored] private UiRect _fxRect = null!;
    [Authored] private CanvasGroup _fxGroup = null!;
    [Authored] private Joystick _joystick = null!;
    [Authored] private Transform _handle = null!;
    [Authored] private float _minAlpha;
    [Authored] private float _maxAlpha = 1;

    /// <summary>Degrees.</summary>
    [Authored] private float _angleOffset;

    [Authored] private float _minDistance;
    [Authored] private float _maxDistance = 1;

    protected override void OnEnabled()
    {
        _joystick.JoystickDragEvent.Add(Follow);
        _joystick.JoystickUpEvent.Add(Fade);
        Fade();
    }

    protected override void OnDisabled()
    {
        _joystick.JoystickDragEvent.Remove(Follow);
        _joystick.JoystickUpEvent.Remove(Fade);
    }

    private void Fade() => _fxGroup.Alpha = _minAlpha;

    /// <summary>
    /// The event's value only triggers the update; the handle must already have been moved, as
    /// FixedJoystick does before it raises the event.
    /// </summary>
    private void Follow(Vector2 value)
    {
        var place = new Vector2(_handle.LocalPosition.X, _handle.LocalPosition.Y);
        var range = _maxDistance - _minDistance;
        // Brightness grows with the square of the distance: halfway through the range gives a
        // quarter of the added alpha.
        _fxGroup.Alpha = _minAlpha + (_maxAlpha - _minAlpha) * Math.Min(1, place.LengthSquared() / (range * range));
        _fxRect.EulerAngles = new Vector3(0, 0, Angles.Signed(Vector2.UnitY, place) + _angleOffset);
    }
}
