namespace Vortane.Core.UI;

/// <summary>Recognises a quick swipe to the side, by the speed of the finger when it is lifted.</summary>
public sealed class SwipeArea : SceneComponent
{
    [Authored] private SceneEvent _swipedToRight = new();
    [Authored] private SceneEvent _swipedToLeft = new();
    [Authored] private DragArea _dragArea = null!;

    /// <summary>The distance in inches between the last two events above which it is a swipe.</summary>
    [Authored] private float _dragSensitive = 0.02f;

    private Vector2 _dragVector;

    public SceneEvent SwipedToRight => _swipedToRight;
    public SceneEvent SwipedToLeft => _swipedToLeft;

    protected override void WhenEnabled()
    {
        _dragArea.PointerDragEvent.Add(Remember);
        _dragArea.PointerUpEvent.Add(Swipe);
    }

    /// <summary>Removes all listeners that were added by code.</summary>
    protected override void WhenDisabled()
    {
        _dragArea.PointerDragEvent.RemoveAll();
        _dragArea.PointerUpEvent.RemoveAll();
    }

    private void Remember(Vector2 way) => _dragVector = way;

    private void Swipe()
    {
        if (_dragVector.X > _dragSensitive)
            _swipedToRight.Invoke();
        if (_dragVector.X < -_dragSensitive)
            _swipedToLeft.Invoke();
        _dragVector = Vector2.Zero;
    }
}
