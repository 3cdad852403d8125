/*
 * Writes a log line, then forwards the call to the wrapped vibrator and returns its vibration. The
 * line comes first, so it is there even if the call throws.
 */
namespace Vortane.Infrastructure;

/// <summary>Logs every vibration.</summary>
public sealed class LoggingVibratorDecorator(IVibrator vibrator, ILogger<IVibrator> logger) : IVibrator
{
    private readonly IVibrator _vibrator = vibrator;
    private readonly ILogger<IVibrator> _logger = logger;
    /// <summary>
    /// The runtime type of the directly wrapped object. Around an intensity divider this is
    /// 'IntensityDividingVibratorDecorator', not the vibrator inside it.
    /// </summary>
    private readonly string _vibratorImplementationName = vibrator.GetType().Name;

    public IVibration Vibrate(int durationMs)
    {
        LogVibration($"With duration '{durationMs}' ms.");
        return _vibrator.Vibrate(durationMs);
    }

    public IVibration Vibrate(int durationMs, byte intensity)
    {
        LogVibration($"With duration '{durationMs}' ms and intensity '{intensity}'.");
        return _vibrator.Vibrate(durationMs, intensity);
    }

    public IVibration Vibrate(IVibrationPattern pattern)
    {
        // The intervals aren't logged, only that a pattern was played.
        LogVibration("With custom pattern");
        return _vibrator.Vibrate(pattern);
    }

    public void Cancel()
    {
        _logger.LogInfo("Vibration canceled.");
        _vibrator.Cancel();
    }

    private void LogVibration(string how) => _logger.LogInfo($"'{_vibratorImplementationName}' vibrated. {how}.");
}
