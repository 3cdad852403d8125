namespace Vortane.Core.UI;

/// <summary>Gives way under the finger: smaller while it is pressed.</summary>
public sealed class ButtonScaler : SceneComponent, IPointerDown, IPointerUp
{
    [Authored, Fill(From.Own)] private Button? _button;
    [Authored, Fill(From.Own)] private UiRect _rectTransform = null!;
    [Authored] private Ease _ease = Ease.Linear;
    [Authored] private float _duration = 0.15f;
    [Authored] private Vector3 _targetScale = new(0.95f);

    private Vector3 _initialScale;
    private Tween? _tweener;

    void IPointerDown.PointerDown(PointerEvent? pointer) => Scale(_targetScale);

    void IPointerUp.PointerUp(PointerEvent? pointer) => Scale(_initialScale);

    protected override void WhenStarted() => _initialScale = _rectTransform.LocalScale;

    protected override void WhenDestroyed() => _tweener?.Kill();

    private void Scale(Vector3 scale)
    {
        if (_button is { Interactable: false })
            return;
        _tweener?.Kill();
        _tweener = _rectTransform.ScaleTo(scale, _duration).Eased(_ease).Unscaled();
    }
}
