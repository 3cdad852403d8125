namespace Vortane.Infrastructure;

/// <summary>Adjusts the strength of a vibration.</summary>
public interface IVibratorIntensityDivider
{
    byte Divide(byte intensity);
}
