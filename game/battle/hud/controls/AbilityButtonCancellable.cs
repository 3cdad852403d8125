namespace Vortane.Core.UI.Input;

/// <summary>
/// Holds the ability's control down while a finger is on the button. After a while, it shows a place where the finger
/// can be lifted without casting.
/// </summary>
public sealed class AbilityButtonCancellable : OnScreenControl, IPointerDown, IDrag, IPointerUp
{
    [Authored] private UiRect _cancelButtonRoot = null!;

    /// <summary>Lets the finger that holds the button turn the hero, for aiming.</summary>
    [Authored, Fill(From.Own | From.Children, inactive: true)] private OnScreenControlDragAreaAdapter _dragAdapter = null!;

    [Authored, Fill(From.Own | From.Parents)] private CooldownableButton _cooldownableButton = null!;

    /// <summary>Shows where the finger is.</summary>
    [Authored] private UiRect _dragHandler = null!;

    [Authored] private float _maxDragHandlerDistance = 300;

    [Authored, Fill(From.Own)] private TimerComponent _longPressTimer = null!;

    private InputAction? _inputAction;

    public bool IsCancellable
    {
        get => _dragAdapter.SwitchedOn;
        set => _dragAdapter.SwitchedOn = value;
    }

    private SceneObject CancelButton => _cancelButtonRoot.SceneObject;

    [Inject]
    public void ComponentConstruct(CoreInput coreInput) => coreInput.FindBinding(Path, out _inputAction);

    public void PointerDown(PointerEvent? pointer)
    {
        if (!_cooldownableButton.IsInteractable)
            return;
        Write(true);
        if (!IsCancellable)
            return;
        MoveHandler(pointer);
        _longPressTimer.Enable();
    }

    public void Drag(PointerEvent? pointer) => MoveHandler(pointer);

    public void PointerUp(PointerEvent? pointer)
    {
        // Cancelled before the control is released, because the release would cast.
        if (IsCancellable && pointer is not null && IsOverCancel(pointer.Position) && _inputAction?.ActiveControl is { } driver && driver == World.Input.Find(Path))
            _inputAction.Reset();
        Write(false);
        EndLongPress();
    }

    protected override void WhenCreated()
    {
        _longPressTimer.Disable();
        _longPressTimer.Elapsed.Add(OnLongPressTimerElapsed);
        CancelButton.Active = false;
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        EndLongPress();
    }

    private void OnLongPressTimerElapsed() => CancelButton.Active = true;

    private void EndLongPress()
    {
        _longPressTimer.Disable();
        CancelButton.Active = false;
    }

    private bool IsOverCancel(Vector2 position) => CancelButton.Active && _cancelButtonRoot.Rect.Contains(_cancelButtonRoot.ToLocal(position));

    private void MoveHandler(PointerEvent? pointer)
    {
        if (pointer is null)
            return;
        _dragHandler.Position = new Vector3(pointer.Position, 0);
        var way = _dragHandler.AnchoredPosition;
        if (way.Length() > _maxDragHandlerDistance)
            _dragHandler.AnchoredPosition = Vector2.Normalize(way) * _maxDragHandlerDistance;
    }
}
