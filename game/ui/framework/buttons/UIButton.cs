namespace Vortane.Core.UI;

/// <summary>
/// A button with two looks. The engine's button below it always reports clicks, so that a press on a disabled one still
/// has feedback; the flag here decides whether the click counts.
/// </summary>
public sealed class UIButton : SceneComponent
{
    [Authored, Fill(From.Own)] private Button _button = null!;
    [Authored] private SceneObject _enabledLayout = null!;
    [Authored] private SceneObject _disabledLayout = null!;
    [Authored] private bool _isInteractable = true;
    [Authored] private SceneEvent _clicked = new();

    public SceneEvent Clicked => _clicked;

    public bool IsInteractable
    {
        get => _isInteractable;
        set
        {
            _isInteractable = value;
            SetEnabledLayout(value);
        }
    }

    public void SetEnabledLayout(bool isActive)
    {
        _enabledLayout.Active = isActive;
        _disabledLayout.Active = !isActive;
    }

    protected override void WhenCreated()
    {
        _button.Kind = null;
        _button.Interactable = true;
        _button.Clicked.Add(PassOn);
    }

    private void PassOn()
    {
        if (_isInteractable)
            _clicked.Invoke();
    }
}
