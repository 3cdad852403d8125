namespace Vortane.Infrastructure;

/// <summary>Lets the colour of a renderer's own material go from one to another and back, on and on, while it is enabled.</summary>
public sealed class BlinkColorComponent : Component
{
    /// <summary>The first one on the object or below unless it is set.</summary>
    [Authored] private Renderer? _renderer;

    [Authored] private Color _colorFrom;
    [Authored] private Color _colorTo;

    /// <summary>Seconds from one colour to the other.</summary>
    [Authored] private float _duration;

    private Tween? _tween;

    private Renderer Renderer => _renderer ??= GetBelow<Renderer>(inactive: true)
        ?? throw new InvalidOperationException($"{this} needs a renderer on its object or below.");

    private Material Material => Renderer.Material
        ?? throw new InvalidOperationException($"{Renderer} needs a material, whose colour {this} changes.");

    protected override void OnEnabled()
    {
        _tween?.Kill();
        var material = Material;
        material.Color = _colorFrom;
        _tween = World.Tweens.To(() => material.Color, value => material.Color = value, _colorTo, _duration, Renderer)
            .Looped(kind: LoopKind.ThereAndBack);
    }

    protected override void OnDisabled()
    {
        _tween?.Kill();
        Material.Color = _colorFrom;
    }
}
