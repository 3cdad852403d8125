namespace Vortane.Infrastructure;

/// <summary>Says how strong a vibration shall really be.</summary>
public interface IVibratorIntensityDivider
{
    byte Divide(byte intensity);
}
