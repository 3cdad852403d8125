/*
 * Fades one sprite between two opacities and hands its radius on to the radius setters found below
 * its scene object. They are looked up once and kept.
 */
namespace Vortane.Core.Battle.Shared.Activity.CapturableArea;

/// <summary>A round picture on the ground that fades in and out.</summary>
public sealed class FadeableRoundCapturableAreaView : CapturableAreaView
{
    private const double LeastChange = 0.001;

    [Authored] private float _radius;

    private IRadiusSetter[]? _radiusSetters;
    /// <summary>
    /// Must not become readonly: the fader is a struct that stores its running tween, and a call on
    /// a readonly field would store it in a copy, leaving the old fade to run on.
    /// </summary>
    private SpriteRendererFader _fader;

    [field: Authored] public SpriteRenderer Renderer { get; set; } = null!;

    [field: Authored] public FadeSettings FadeSetting { get; set; }

    public float Radius
    {
        get => _radius;
        set => SetRadius(value);
    }

    public override void Show() => _fader.Do(Renderer, FadeSetting.UnfadedAlphaValue, FadeSetting.Duration);

    public override void Hide() => _fader.Do(Renderer, FadeSetting.FadedAlphaValue, FadeSetting.Duration);

    /// <summary>Looks for the parts that follow the radius.</summary>
    public void Init() => _radiusSetters ??= [.. SceneObject.GetAllBelow<IRadiusSetter>()];

    public void SetRadius(float value)
    {
        // Smaller changes are dropped before the check for negative values: from 6 to 6.0005
        // nothing is passed on.
        if (Math.Abs((double)value - _radius) < LeastChange)
            return;
        if (value < 0)
            throw new ArgumentException("Area radius must be zero or greater.", nameof(value));
        Init();
        foreach (var setter in _radiusSetters!)
            setter.Radius = value;
        // Stored last, so if a setter throws, the old radius stays and the same value can be tried
        // again.
        _radius = value;
    }

    protected override void WhenCreated() => Init();
}
