/*
 * Sizes a sprite so that it covers a circle of the given radius.
 */
namespace Vortane.Core.Battle.Shared.Activity.CapturableArea;

/// <inheritdoc/>
public sealed class SpriteRendererRadiusSetter : SceneComponent, IRadiusSetter
{
    private const float RendererSizeToWorldUnitFactor = 2;

    [Authored, Fill(From.Own)] private SpriteRenderer _renderer = null!;

    public SpriteRenderer Renderer
    {
        get => _renderer;
        set => _renderer = value;
    }

    public float Radius
    {
        // The draw size is a diameter: a radius of 6 gives 12.
        set => _renderer.DrawSize = new Vector2(value * RendererSizeToWorldUnitFactor);
    }
}
