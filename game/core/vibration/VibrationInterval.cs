namespace Vortane.Infrastructure;

/// <summary>A part of a pattern: so long and so strong, 255 being the strongest.</summary>
public struct VibrationInterval(int durationMs, byte intensity)
{
    [Authored] public int DurationMs = durationMs;
    [Authored] public byte Intensity = intensity;
}
