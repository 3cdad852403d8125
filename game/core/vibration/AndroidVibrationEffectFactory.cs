/*
 * Builds android.os.VibrationEffect objects by static calls over the Java bridge, one kind for a
 * single pulse and one for a whole pattern. Both go through Create, which turns a null result into
 * an exception, so callers get an effect or a failure.
 */
namespace Vortane.Infrastructure;

/// <inheritdoc/>
public sealed class AndroidVibrationEffectFactory : IAndroidVibrationEffectFactory
{
    private const string NativeVibrationEffect = "android.os.VibrationEffect";
    /// <summary>
    /// In createWaveform, -1 means no repeat; 0 or more would loop from that entry until cancelled.
    /// </summary>
    private const int PlayOnce = -1;

    public object CreateOneShot(int durationMs, byte intensity) => Create("createOneShot", (long)durationMs, (int)intensity);

    public object CreateWaveform(IVibrationPattern pattern)
    {
        // Both arrays come from the same list, so timing i belongs to amplitude i; Android rejects
        // arrays of unequal length.
        var timings = pattern.Intervals.Select(interval => (long)interval.DurationMs).ToArray();
        var amplitudes = pattern.Intervals.Select(interval => (int)interval.Intensity).ToArray();
        return Create("createWaveform", timings, amplitudes, PlayOnce);
    }

    private static object Create(string method, params object[] arguments) =>
        AndroidHelper.Bridge.CallStatic(NativeVibrationEffect, method, arguments)
        ?? throw new InvalidOperationException($"{NativeVibrationEffect}.{method} gave no effect.");
}
