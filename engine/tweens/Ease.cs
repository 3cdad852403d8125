namespace Engine;

/// <summary>The progress of a tween over its duration. Content gives the name of one of these or the keys of a curve.</summary>
public readonly struct Ease
{
    private const float Overshoot = 1.70158f;
    private readonly Func<float, float>? _shape;

    private Ease(Func<float, float> shape) => _shape = shape;

    public static readonly Ease Linear = new(static t => t);
    public static readonly Ease OutQuad = new(static t => t * (2 - t));
    public static readonly Ease InBack = new(static t => t * t * ((Overshoot + 1) * t - Overshoot));
    public static readonly Ease OutBack = new(static t => 1 - InBack.At(1 - t));
    public static readonly Ease InOutBack = new(static t =>
    {
        const float wide = Overshoot * 1.525f;
        t *= 2;
        return t < 1
            ? t * t * ((wide + 1) * t - wide) / 2
            : ((t - 2) * (t - 2) * ((wide + 1) * (t - 2) + wide) + 2) / 2;
    });

    internal static readonly IReadOnlyDictionary<string, Ease> ByName = new Dictionary<string, Ease>
    {
        [nameof(Linear)] = Linear,
        [nameof(OutQuad)] = OutQuad,
        [nameof(InBack)] = InBack,
        [nameof(OutBack)] = OutBack,
        [nameof(InOutBack)] = InOutBack,
    };

    /// <summary>Creates a custom one from a function that is 0 at 0 and 1 at 1.</summary>
    public static Ease By(Func<float, float> shape) => new(shape);

    /// <summary>The progress at a point of the duration, 0 to 1. The default is <see cref="OutQuad"/>.</summary>
    public float At(float progress) => _shape is null ? progress * (2 - progress) : _shape(progress);
}
