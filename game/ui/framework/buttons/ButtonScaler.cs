namespace Vortane.Core.UI;

/// <summary>Makes a button smaller while it is pressed.</summary>
public sealed class ButtonScaler : SceneComponent, IPointerDown, IPointerUp
{
    [Authored, Fill(From.Own)] private Button? _button;
    [Authored, Fill(From.Own)] private UiRect _rectTransform = null!;
    [Authored] private Ease _ease = Ease.Linear;
    [Authored] private float _duration = 0.15f;
    [Authored] private Vector3 _targetScale = new(0.95f);

    private Vector3 _initialScale;
    private bool _isPressed;
    private Tween? _tweener;

    void IPointerDown.PointerDown(PointerEvent? pointer)
    {
        _isPressed = _button is not { Interactable: false };
        if (_isPressed)
            Scale(_targetScale);
    }

    void IPointerUp.PointerUp(PointerEvent? pointer)
    {
        // Also if the button was switched off meanwhile, so that it returns to its size.
        if (_isPressed)
            Scale(_initialScale);
        _isPressed = false;
    }

    /// <summary>A press may come before the first frame.</summary>
    protected override void WhenCreated() => _initialScale = _rectTransform.LocalScale;

    protected override void WhenDisabled()
    {
        if (!_isPressed)
            return;
        // When the screen is closed, the press is forgotten.
        _isPressed = false;
        _tweener?.Kill();
        _rectTransform.LocalScale = _initialScale;
    }

    protected override void WhenDestroyed() => _tweener?.Kill();

    private void Scale(Vector3 scale)
    {
        _tweener?.Kill();
        _tweener = _rectTransform.ScaleTo(scale, _duration).Eased(_ease).Unscaled();
    }
}
