namespace Vortane.Core.UI.Input;

/// <inheritdoc cref="IDodgeButton"/>
public sealed class DodgeButton : HudButton, IDodgeButton
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Button _button = null!;
    [Authored, Fill(From.Children, inactive: true)] private Bar _progressBar = null!;
    [Authored] private Image[] _progressBarImage = [];
    [Authored] private Image? _progressBarChangeImage;

    /// <summary>The pictures of the bar: for one dodge, for two, and so on.</summary>
    [Authored] private SpriteSet[] _progressBarSprites = [];

    public SceneEvent Clicked => _button.Clicked;

    public void SetInteractable(bool interactable) => _button.Interactable = interactable;

    public void SetCurrentStamina(float stamina, float maxStamina) => _progressBar.Set(stamina, maxStamina);

    public void SetSegments(int value)
    {
        var set = _progressBarSprites[value >= 1 && value <= _progressBarSprites.Length ? value - 1 : 0];
        foreach (var image in _progressBarImage)
            image.Sprite = set.Main;
        if (_progressBarChangeImage is not null)
            _progressBarChangeImage.Sprite = set.Change;
    }

    /// <param name="Main">The picture of the present amount.</param>
    /// <param name="Change">The picture of the amount that was just used.</param>
    private readonly record struct SpriteSet([field: Authored] Sprite Main, [field: Authored] Sprite? Change);
}
