/*
 * Asks the device for its one plain vibration and ignores length, strength and pattern. Stop on
 * the returned vibration and Cancel are both empty, so nothing here can cut a vibration short.
 */
namespace Vortane.Infrastructure;

/// <summary>For phones with unknown abilities: every vibration is the same.</summary>
public sealed class HandheldVibrator : IVibrator
{
    private readonly StubVibration _stubVibration = new();

    public IVibration Vibrate(int durationMs) => Vibrate();

    public IVibration Vibrate(int durationMs, byte intensity) => Vibrate();

    public IVibration Vibrate(IVibrationPattern pattern) => Vibrate();

    public void Cancel()
    {
    }

    private StubVibration Vibrate()
    {
        World.Current.Device.Vibrate();
        return _stubVibration;
    }
}
