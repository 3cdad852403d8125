/*
 * Shared values for vibrations: a length in milliseconds and strengths from 1 to 255.
 */
namespace Vortane.Infrastructure;

public static class VibrationConstants
{
    public const int DefaultDurationMs = 400;
    public const byte DefaultIntensity = 255;
    public const byte MinIntensity = 1;
}
