/*
 * Turns each request into an effect from the factory and hands it to the inherited Play, which
 * starts it and returns a vibration built around Cancel.
 */
namespace Vortane.Infrastructure;

/// <summary>For phones that support strengths and patterns.</summary>
public sealed class AndroidVibratorSDK26Greater(IAndroidVibrationEffectFactory effectFactory) : AndroidVibrator
{
    private readonly IAndroidVibrationEffectFactory _effectFactory = effectFactory;

    /// <summary>
    /// Goes on to the overload with an intensity, at 255.
    /// </summary>
    public override IVibration Vibrate(int durationMs) => Vibrate(durationMs, VibrationConstants.DefaultIntensity);

    public override IVibration Vibrate(int durationMs, byte intensity) => Play(_effectFactory.CreateOneShot(durationMs, intensity));

    public override IVibration Vibrate(IVibrationPattern pattern) => Play(_effectFactory.CreateWaveform(pattern));
}
