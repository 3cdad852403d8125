/*
 * Supplies the base class with the alpha of a sprite's colour. Only that part is replaced, so the
 * sprite keeps its tint while it fades.
 */
namespace Vortane.Core.UI;

/// <summary>Fades a sprite in the scene.</summary>
public sealed class UISmoothSpriteActivator : SmoothActivator
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private SpriteRenderer? _spriteRenderer;

    protected override object? Target => _spriteRenderer.OrNull();

    protected override float Alpha
    {
        get => _spriteRenderer!.Color.A;
        set => _spriteRenderer!.Color = _spriteRenderer.Color.WithAlpha(value);
    }
}
