namespace Vortane.Infrastructure;

/// <summary>For older phones, which support only a length: a pattern becomes one vibration of its whole length.</summary>
public sealed class AndroidVibratorSDK26Less : AndroidVibrator
{
    public override IVibration Vibrate(int durationMs) => Play((long)durationMs);

    public override IVibration Vibrate(int durationMs, byte intensity) => Vibrate(durationMs);

    public override IVibration Vibrate(IVibrationPattern pattern)
    {
        var whole = pattern.Intervals.Sum(interval => interval.DurationMs);
        return whole > 0 ? Vibrate(whole) : CreateDefaultVibration();
    }
}
