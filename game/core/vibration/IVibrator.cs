namespace Vortane.Infrastructure;

/// <summary>Makes the phone vibrate, as well as it can.</summary>
public interface IVibrator
{
    IVibration Vibrate(int durationMs);

    IVibration Vibrate(int durationMs, byte intensity);

    IVibration Vibrate(IVibrationPattern pattern);

    void Cancel();
}
