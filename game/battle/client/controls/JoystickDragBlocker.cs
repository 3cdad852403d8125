/*
 * Switches off the stick's DragEnabled at each press and switches it on again once the finger is
 * further from the pressed point than the radius.
 */
namespace Vortane.Core.Systems.Input.UI;

/// <summary>Blocks a stick until the finger has clearly moved, so that a tap does not walk.</summary>
public sealed class JoystickDragBlocker : Component, IPointerDown, IDrag
{
    [Authored, Fill(From.Own)] private FixedJoystick _joystick = null!;
    [Authored] private float _blockRadiusInches = 0.1f;

    private bool _canBlock;
    private Vector2 _onDownPosition;

    void IPointerDown.PointerDown(PointerEvent? pointer)
    {
        if (!_canBlock || pointer is null)
            return;
        _joystick.DragEnabled = false;
        _onDownPosition = pointer.Position;
    }

    void IDrag.Drag(PointerEvent? pointer)
    {
        if (!_canBlock || _joystick.DragEnabled || pointer is null)
            return;
        // Inches keep the distance alike on all screens: at 160 dots per inch, 0.1 inch is 16
        // dots.
        if (Vector2.Distance(pointer.Position, _onDownPosition) / World.Device.DotsPerInch > _blockRadiusInches)
            _joystick.DragEnabled = true;
    }

    /// <summary>
    /// A stick authored without dragging must not gain it here.
    /// </summary>
    protected override void WhenCreated() => _canBlock = _joystick.DragEnabled;
}
