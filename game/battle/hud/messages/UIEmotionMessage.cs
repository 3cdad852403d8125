namespace Vortane.Core.UI;

/// <summary>What a hero shows above her head.</summary>
public sealed class UIEmotionMessage : SceneComponent
{
    [Authored] private LocalText _text = null!;
    [Authored] private Image _defaultIcon = null!;

    private Color _defaultIconColor;

    public void ShowEmotion(UnitEmotionConfig config)
    {
        // What runs when it appears begins anew.
        SceneObject.Active = false;
        SceneObject.Active = true;
        _text.Term = config.Text;
        _defaultIcon.Sprite = config.Sprite;
        _defaultIcon.Color = config.IsColoredIcon ? Color.White : _defaultIconColor;
    }

    public void Hide() => SceneObject.Active = false;

    protected override void WhenCreated() => _defaultIconColor = _defaultIcon.Color;
}
