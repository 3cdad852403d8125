namespace Vortane.Infrastructure;

/// <summary>A part of a pattern: its length and its strength, up to 255.</summary>
public struct VibrationInterval(int durationMs, byte intensity)
{
    [Authored] public int DurationMs = durationMs;
    [Authored] public byte Intensity = intensity;
}
