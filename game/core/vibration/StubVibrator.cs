/*
 * Accepts each request and does nothing. All calls return the same StubVibration, which can be
 * shared because it holds no state.
 */
namespace Vortane.Infrastructure;

/// <summary>For machines that don't vibrate.</summary>
public sealed class StubVibrator : IVibrator
{
    private readonly StubVibration _stubVibration = new();

    public IVibration Vibrate(int durationMs) => _stubVibration;

    public IVibration Vibrate(int durationMs, byte intensity) => _stubVibration;

    public IVibration Vibrate(IVibrationPattern pattern) => _stubVibration;

    public void Cancel()
    {
    }
}
