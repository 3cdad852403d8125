/*
 * Passes each deflection of the stick to the control, and writes zero at press and release.
 */
namespace Vortane.Core.Systems.Input.UI;

/// <summary>Sends the deflection of a stick on the screen to its control.</summary>
public sealed class OnScreenControlJoystickAdapter : SceneComponent
{
    [Authored, Fill(From.Own | From.Children)] private Joystick _joystick = null!;
    [Authored, Fill(From.Own | From.Children)] private OnScreenControlVector2 _control = null!;

    private readonly Subscriptions _subscriptions = new();

    protected override void WhenStarted()
    {
        _subscriptions.Add(_joystick.JoystickDragEvent, _control.SendVector2);
        _subscriptions.Add(_joystick.JoystickDownEvent, Release);
        _subscriptions.Add(_joystick.JoystickUpEvent, Release);
    }

    /// <summary>
    /// The subscriptions outlast disabling, so the zero that a FixedJoystick sends when it is
    /// disabled can still reach the control.
    /// </summary>
    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void Release() => _control.SendVector2(Vector2.Zero);
}
