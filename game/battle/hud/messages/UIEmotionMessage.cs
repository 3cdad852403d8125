namespace Vortane.Core.UI;

/// <summary>The emotion that a hero shows overhead.</summary>
public sealed class UIEmotionMessage : SceneComponent
{
    [Authored] private LocalText _text = null!;
    [Authored] private Image _defaultIcon = null!;

    private Color _defaultIconColor;

    public void ShowEmotion(UnitEmotionConfig config)
    {
        // Switched off first, so that the animation on its activation starts again.
        SceneObject.Active = false;
        SceneObject.Active = true;
        _text.Term = config.Text;
        _defaultIcon.Sprite = config.Sprite;
        _defaultIcon.Color = config.IsColoredIcon ? Color.White : _defaultIconColor;
    }

    public void Hide() => SceneObject.Active = false;

    protected override void WhenCreated() => _defaultIconColor = _defaultIcon.Color;
}
