/*
 * Fills in a pooled number for a hit: AddDamage sets the text, the size and the picture, then
 * raises DamageValueChanged. Both Show overloads end in the one that takes a sprite, which uses
 * _currentSprite to skip needless changes to the image. That field therefore has to match the
 * image: WhenCreated reads it from the template, and later changes go through Show. On release the
 * picture is cleared before the component is used again.
 */
namespace Vortane.Core.Battle.Client.FX;

/// <summary>
/// The number that shows the damage of a hit. It is larger for a weak spot and at short range. Content can start an
/// animation at each change.
/// </summary>
public sealed class UiFxDamageComponent : AnimationFx, IUiFxDamageComponent
{
    [Authored] public SceneEvent DamageValueChanged = new();

    [Authored] private Transform _textLayoutTransform = null!;
    [Authored] private Text _valueSign = null!;
    [Authored] private Text _damageValue = null!;
    [Authored] private Image _zoneDamagedImage = null!;
    [Authored] private DamageIcon _criticalIcon = new();
    [Authored] private DamageIcon _replacementIcon = new();

    /// <summary>How strongly the size follows the factor for zone and distance, while that is above 1.</summary>
    [Authored] private float _increaseScaleMultiplierStrength = 0.25f;

    /// <summary>The same for factors below 1.</summary>
    [Authored] private float _reducingScaleMultiplierStrength = 0.75f;

    [Authored] private float _minScaleMultiplier;

    private Color? _currentColor;
    private Sprite? _currentSprite;

    public void AddDamage(float value, DamageZone zone, bool isCritical, DamageType damageType, float distanceMultiplier)
    {
        // Halves round away from zero, so 2.5 shows as 3, where the default rounding would give 2.
        _damageValue.Content = $"{Prefix(damageType)} {MathF.Round(value, MidpointRounding.AwayFromZero):F0}";
        var strength = zone.Multiplier * distanceMultiplier;
        var weight = strength < 1 ? _reducingScaleMultiplierStrength : _increaseScaleMultiplierStrength;
        // Moves the size from 1 towards strength by the share in weight. With the default weights,
        // strength 2 gives 2 * 0.25 + 0.75 = 1.25, and strength 0.5 gives 0.5 * 0.75 + 0.25 =
        // 0.625. Both weights give 1 at strength 1, so the size doesn't jump there. The minimum
        // applies last.
        _textLayoutTransform.LocalScale = new Vector3(Math.Max(strength * weight + 1 - weight, _minScaleMultiplier));
        // One image serves all cases, so a critical hit hides the replacement icon, and either
        // hides the zone's sprite.
        if (isCritical)
            Show(_criticalIcon);
        else if (damageType is >= DamageType.Replacement and <= DamageType.ReplacementX4)
            Show(_replacementIcon);
        else
            Show(zone.Sprite);
        // Comes last, so that listeners find the new text, size and picture in place.
        DamageValueChanged.Invoke();
    }

    public void SetTextColor(Color color)
    {
        // The stored colour is null until the first call, so that call sets both texts whatever
        // the colour is.
        if (color == _currentColor)
            return;
        _currentColor = _valueSign.Color = _damageValue.Color = color;
    }

    public void ResetComponent() => Show(sprite: null);

    protected override void WhenCreated()
    {
        base.WhenCreated();
        _currentSprite = _zoneDamagedImage.Sprite;
    }

    protected override void OnRelease()
    {
        base.OnRelease();
        Show(sprite: null);
    }

    private static string Prefix(DamageType damageType) => damageType switch
    {
        DamageType.ReplacementX2 => "X2",
        DamageType.ReplacementX3 => "X3",
        DamageType.ReplacementX4 => "X4",
        _ => "",
    };

    private void Show(DamageIcon icon)
    {
        Show(icon.Sprite);
        _zoneDamagedImage.Color = icon.Color;
    }

    private void Show(Sprite? sprite)
    {
        if (sprite == _currentSprite)
            return;
        _zoneDamagedImage.SwitchedOn = sprite is not null;
        _zoneDamagedImage.Sprite = _currentSprite = sprite;
    }
}
