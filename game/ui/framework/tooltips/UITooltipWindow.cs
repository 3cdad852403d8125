namespace Vortane.Core.UI;

/// <summary>Covers the screen while a tooltip is shown, to notice the player's next press.</summary>
public sealed class UITooltipWindow : SceneComponent
{
    [Authored, Fill(From.Own)] private UiRect _rect = null!;
    [Authored, Fill(From.Own | From.Children)] private Button _button = null!;

    public event Action<Vector2>? Clicked;

    public UiRect Rect => _rect;

    protected override void WhenCreated() => _button.Clicked.Add(() => Clicked?.Invoke(Vector2.Zero));
}
