namespace Vortane.Core.UI;

/// <summary>Turns an object as the finger drags, such as a hero on show.</summary>
public sealed class DragRotation : SceneComponent
{
    [Authored] private DragArea _dragArea = null!;
    [Authored] private Transform _object = null!;

    /// <summary>Degrees for an inch to the side and up.</summary>
    [Authored] private Vector2 _sensitivity = new(40, 0);

    protected override void WhenEnabled() => _dragArea.PointerDragEvent.Add(Turn);

    protected override void WhenDisabled() => _dragArea.PointerDragEvent.Remove(Turn);

    private void Turn(Vector2 way) => _object.LocalRotation *= Angles.FromEuler(new Vector3(way.Y * _sensitivity.Y, -way.X * _sensitivity.X, 0));
}
