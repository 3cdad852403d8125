/*
 * Converts the finger's position relative to the container into a deflection vector and raises it
 * through JoystickDragEvent. A press always updates the stick, a drag only while DragEnabled is
 * on, which JoystickDragBlocker switches. Release, enabling and disabling put the handle back and
 * report zero, so that no listener keeps an old deflection.
 */
namespace Vortane.Core.Systems.Input.UI;

/// <summary>A stick that stays in its place. Its directions snap, so that it is easy to go straight ahead.</summary>
public sealed class FixedJoystick : Joystick
{
    /// <summary>It is fully deflected at 40 % of the way from the centre.</summary>
    private const float Scale = 2.5f;

    [Authored] public UiRect Container = null!;
    [Authored] public UiRect? Handle;

    /// <summary>If it is off, the stick reacts only to the press.</summary>
    [Authored] public bool DragEnabled = true;

    [Authored] private float _magnitudeClamp = 1;

    /// <summary>Degrees.</summary>
    [Authored] private float _sectorAngleSize = 5;

    [field: Authored("joystickDragEvent")] public override SceneEvent<Vector2> JoystickDragEvent { get; } = new();
    [field: Authored("joystickDownEvent")] public override SceneEvent JoystickDownEvent { get; } = new();
    [field: Authored("joystickUpEvent")] public override SceneEvent JoystickUpEvent { get; } = new();

    public override void PointerDown(PointerEvent? pointer)
    {
        JoystickDownEvent.Invoke();
        UpdateControl(pointer);
    }

    public override void Drag(PointerEvent? pointer)
    {
        if (DragEnabled)
            UpdateControl(pointer);
    }

    /// <summary>
    /// Listeners hear of the release before the zero deflection that ResetHandle sends.
    /// </summary>
    public override void PointerUp(PointerEvent? pointer)
    {
        JoystickUpEvent.Invoke();
        ResetHandle();
    }

    protected override void OnEnabled() => ResetHandle();

    protected override void OnDisabled() => ResetHandle();

    private void ResetHandle()
    {
        if (Handle is { } handle)
            handle.Position = Container.Position with { Z = 0 };
        JoystickDragEvent.Invoke(Vector2.Zero);
    }

    private void UpdateControl(PointerEvent? pointer)
    {
        if (pointer is null)
            return;
        // Dividing by the size makes the value independent of it: 40 units off centre in a
        // container 200 wide gives 40 / 200 * 2.5 = 0.5.
        var value = Container.ToLocal(pointer.Position, pointer.PressCamera) / Container.SizeDelta * Scale;
        if (Handle is { } handle)
            handle.Position = new Vector3(pointer.Position, 0);
        // Shortens the vector without turning it.
        if (value.Length() > _magnitudeClamp)
            value = Vector2.Normalize(value) * _magnitudeClamp;
        // Listeners get a zero before each deflection, so they must expect two calls per update.
        JoystickDragEvent.Invoke(Vector2.Zero);
        JoystickDragEvent.Invoke(Snap(value));
    }

    private Vector2 Snap(Vector2 value)
    {
        var length = value.Length();
        // A zero vector has no direction to snap.
        if (length == 0)
            return value;
        // With sectors of 5 degrees, 12 degrees is 2.4 sectors, rounds to 2 and becomes 10
        // degrees; the length is kept.
        var sector = MathF.Round(Angles.Signed(Vector2.UnitY, value) / _sectorAngleSize, MidpointRounding.ToEven);
        var (sin, cos) = MathF.SinCos(sector * _sectorAngleSize * MathF.PI / 180);
        return new Vector2(-sin, cos) * length;
    }
}
