namespace Vortane.Infrastructure;

/// <summary>Makes effects that the phone's vibrator plays.</summary>
public interface IAndroidVibrationEffectFactory
{
    object CreateOneShot(int durationMs, byte intensity);

    object CreateWaveform(IVibrationPattern pattern);
}
