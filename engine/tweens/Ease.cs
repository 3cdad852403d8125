namespace Engine;

/// <summary>How a tween's progress runs over its time. Content names one of those here or gives the keys of a curve.</summary>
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

    /// <summary>A shape of one's own: from 0 at 0 to 1 at 1.</summary>
    public static Ease By(Func<float, float> shape) => new(shape);

    /// <summary>Without a choice it is out-quad.</summary>
    public float At(float progress) => _shape is null ? progress * (2 - progress) : _shape(progress);
}
