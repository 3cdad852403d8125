namespace Vortane.Core.UI;

/// <summary>The upper edge of a screen, with the way back.</summary>
public sealed class UIScreenHeader : SceneComponent
{
    [Authored] private Button _backButton = null!;

    public Button BackButton => _backButton;
}
