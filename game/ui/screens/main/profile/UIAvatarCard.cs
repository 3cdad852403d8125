/*
 * Draws one avatar from a single AvatarCardData value and reports presses to its owner. Setting
 * Data redraws the whole card through UpdateLayout, and Clicked passes the card itself, so a
 * listener can read Data from it.
 */
namespace Vortane.Core.UI.Screens.Main;

public sealed class UIAvatarCard : SceneComponent, IPoolObject
{
    [Authored, Fill(From.Own)] private Button _button = null!;
    [Authored] private Image _icon = null!;
    [Authored] private SceneObject _selectedLayout = null!;
    [Authored] private SceneObject _lockedLayout = null!;
    [Authored] private SceneObject _highlightedLayout = null!;
    [Authored] private UINotifierView _notifier = null!;
    [Authored] private UIPlayerAvatarNotifierController _notifierController = null!;

    private AvatarCardData _data;

    public event Action<UIAvatarCard>? Clicked;

    /// <summary>
    /// The value is a struct, so a change means assigning a new one, such as card.Data with IsNew
    /// set to false. The config must be present, because the icon is read from it.
    /// </summary>
    public AvatarCardData Data
    {
        get => _data;
        set
        {
            _data = value;
            UpdateLayout();
        }
    }

    void IPoolObject.OnGet()
    {
    }

    /// <summary>
    /// Nothing is cleared on return to the pool. The previous avatar stays until Data is set again.
    /// </summary>
    void IPoolObject.OnRelease()
    {
    }

    /// <summary>
    /// The event is looked up at each press, so listeners may subscribe before or after the start.
    /// </summary>
    protected override void WhenStarted() => _button.Clicked.Add(() => Clicked?.Invoke(this));

    private void UpdateLayout()
    {
        _icon.Sprite = _data.Config.Icon;
        _selectedLayout.Active = _data.IsSelected;
        _lockedLayout.Active = _data.IsLocked;
        _highlightedLayout.Active = _data.IsHighlighted;
        // The badge's controller is pointed at this one avatar before the badge is shown or
        // hidden.
        _notifierController.Type = NotifierType.Specific;
        _notifierController.SpecificConfig = _data.Config;
        if (_data.IsNew)
            _notifier.Show();
        else
            _notifier.Hide();
    }
}
