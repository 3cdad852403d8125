/*
 * Stands in front of another vibrator and passes intensities through the divider before it
 * forwards the call. Lengths and Cancel go through unchanged.
 */
namespace Vortane.Infrastructure;

/// <summary>Vibrates with intensities that a divider has adjusted.</summary>
public sealed class IntensityDividingVibratorDecorator(IVibrator vibrator, IVibratorIntensityDivider intensityDivider) : IVibrator
{
    private readonly IVibrator _vibrator = vibrator;
    private readonly IVibratorIntensityDivider _intensityDivider = intensityDivider;

    /// <summary>
    /// Without an intensity there is nothing to divide, so the call goes on as it is.
    /// </summary>
    public IVibration Vibrate(int durationMs) => _vibrator.Vibrate(durationMs);

    public IVibration Vibrate(int durationMs, byte intensity) => _vibrator.Vibrate(durationMs, _intensityDivider.Divide(intensity));

    /// <summary>
    /// Builds a new pattern, so the caller's own stays as it was and can be played again without
    /// being divided twice.
    /// </summary>
    public IVibration Vibrate(IVibrationPattern pattern) => _vibrator.Vibrate(new VibrationPattern(
        [.. pattern.Intervals.Select(interval => new VibrationInterval(interval.DurationMs, _intensityDivider.Divide(interval.Intensity)))]));

    public void Cancel() => _vibrator.Cancel();
}
