/*
 * Switches a rectangle between two sizes at each click of a button. Only the size changes: with
 * the defaults, 350 by 50 becomes 885 by 380 and back.
 */
namespace Vortane.Core.UI;

/// <summary>Folds a panel open and shut.</summary>
public sealed class UIDropdownToggle : SceneComponent
{
    [Authored] private UiRect _rect = null!;
    [Authored] private Button _button = null!;
    [Authored] private Vector2 _hiddenSize = new(350, 50);
    [Authored] private Vector2 _shownSize = new(885, 380);

    private bool _isDeployed;

    protected override void WhenCreated()
    {
        // Sets flag and size together, so the first click unfolds whatever size the scene had
        // stored.
        Hide();
        _button.Clicked.Add(Switch);
    }

    private void Switch()
    {
        if (_isDeployed)
            Hide();
        else
            Show();
    }

    private void Show()
    {
        _isDeployed = true;
        _rect.SizeDelta = _shownSize;
    }

    private void Hide()
    {
        _isDeployed = false;
        _rect.SizeDelta = _hiddenSize;
    }
}
