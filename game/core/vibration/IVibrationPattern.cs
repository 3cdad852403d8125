namespace Vortane.Infrastructure;

public interface IVibrationPattern
{
    /// <summary>In the order in which they play.</summary>
    IReadOnlyList<VibrationInterval> Intervals { get; }
}
