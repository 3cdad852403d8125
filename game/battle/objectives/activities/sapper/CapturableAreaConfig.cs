/*
 * Stores how large an area is, how many points it needs and how fast they change, with defaults
 * for the authored values. GetCaptureRate applies a scale for the number of invaders to the
 * increase rate only; the decrease rate stays as authored. Each result is kept per number of
 * invaders and returned again on later calls.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.SapperActivity;

/// <inheritdoc/>
public sealed class CapturableAreaConfig : ICapturableAreaConfig
{
    [Authored] private float _captureIncreaseRate = 5;
    [Authored] private float _captureDecreaseRate = 3;
    [Authored] private InvadersCountRelatedScale[] _increaseRateScales = [];

    /// <summary>
    /// Filled on demand. Rates or scales changed later would not affect numbers that were already
    /// asked for.
    /// </summary>
    private readonly Dictionary<int, ICaptureRate> _captureRatesDict = [];

    public CapturableAreaConfig(string bindingId) => Id = bindingId;

    private CapturableAreaConfig() => Id = "";

    /// <summary>Of the area in the scene.</summary>
    [field: Authored] public string Id { get; private set; }

    [field: Authored] public float Radius { get; private set; } = 1;

    [field: Authored] public float RequiredCapturePoints { get; private set; } = 100;

    public static CapturableAreaConfig CreateDefault(string id) => new(id);

    /// <summary>The value for the number of invaders that is nearest to the given one.</summary>
    public ICaptureRate GetCaptureRate(int invadersCount)
    {
        if (_captureRatesDict.TryGetValue(invadersCount, out var known))
            return known;
        // With rows of 1 invader at scale 1 and 3 invaders at scale 2, five invaders use the
        // second row and gain 5 * 2 = 10 points a second. When no row is found the factor is 1.
        var scale = _increaseRateScales.TryGetNearest(invadersCount, row => row.InvadersCount, out var nearest) ? nearest.Scale : 1;
        return _captureRatesDict[invadersCount] = new CaptureRate(_captureIncreaseRate * scale, _captureDecreaseRate);
    }

    /// <summary>The factor for several heroes in the area.</summary>
    public readonly record struct InvadersCountRelatedScale([field: Authored] int InvadersCount, [field: Authored] float Scale);

    public sealed class CaptureRate(float increaseRate, float decreaseRate) : ICaptureRate
    {
        public float IncreaseRate { get; } = increaseRate;

        public float DecreaseRate { get; } = decreaseRate;
    }
}
