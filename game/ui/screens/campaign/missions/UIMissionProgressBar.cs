/*
 * Draws the fill and the glow of a bar from lengths that its owner passes in. SetSize also stores
 * the length, so a tween can read it from Size and write it back. WhenCreated pins both parts to
 * the left edge with equal horizontal anchors, which makes SizeDelta.X their real width.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>The bar below the waves of a mission, filled up to the last passed one.</summary>
public sealed class UIMissionProgressBar : SceneComponent
{
    [Authored] private UiRect _fill = null!;
    [Authored] private Image _glowImage = null!;
    [Authored] private UiRect _glowTransform = null!;
    [Authored] private UiRect _fillLeftBorder = null!;
    [Authored] private UiRect _fillRightBorder = null!;
    [Authored] private float _fillOffsetX = -18;
    [Authored] private float _glowOffsetX = 14;

    private Tween? _glowFade;

    public UiRect FillLeftBorder => _fillLeftBorder;
    public UiRect FillRightBorder => _fillRightBorder;

    /// <summary>The length of the filled part.</summary>
    public float Size { get; private set; }

    public void SetSize(float size)
    {
        // Kept as given, without offset or lower limit: with an offset of -18, a size of 100 draws
        // 82 and a size of 10 draws 0.
        Size = size;
        SetWidth(_fill, _fillOffsetX + size);
    }

    public void SetGlowSize(float size) => SetWidth(_glowTransform, _glowOffsetX + size);

    public void SetGlowAlpha(float alpha) => _glowImage.Color = _glowImage.Color with { A = alpha };

    public Tween DoGlowFade(float alpha, float duration)
    {
        // Ends the earlier fade first, so that two tweens don't write the alpha together.
        _glowFade?.Complete();
        return _glowFade = _glowImage.FadeTo(alpha, duration);
    }

    protected override void WhenCreated()
    {
        foreach (var part in new[] { _fill, _glowTransform })
        {
            part.AnchorMin = Vector2.Zero;
            part.AnchorMax = new Vector2(0, 1);
            part.Pivot = new Vector2(0, 0.5f);
        }

        SetGlowAlpha(0);
    }

    private static void SetWidth(UiRect part, float width) => part.SizeDelta = part.SizeDelta with { X = Math.Max(width, 0) };
}
