namespace Vortane.Core.UI;

/// <summary>The emotion that a hero shows overhead.</summary>
public sealed class UIEmotionMessage : SceneComponent
{
    [Authored] private LocalText _text = null!;
    [Authored] private Image _defaultIcon = null!;

    private Color? _defaultIconColor;

    public void ShowEmotion(UnitEmotionConfig config)
    {
        // Switched off first, so that the animation on its activation starts again.
        SceneObject.Active = false;
        SceneObject.Active = true;
        _text.Term = config.Text;
        _defaultIcon.Sprite = config.Sprite;
        // WhenCreated would be too late: it is only called once the panel is shown, and this one can come before.
        _defaultIconColor ??= _defaultIcon.Color;
        _defaultIcon.Color = config.IsColoredIcon ? Color.White : _defaultIconColor.Value;
    }

    public void Hide() => SceneObject.Active = false;
}
