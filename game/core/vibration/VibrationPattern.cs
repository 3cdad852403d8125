/*
 * Holds the intervals of a pattern, given as a list or paired from two arrays.
 */
namespace Vortane.Infrastructure;

public sealed class VibrationPattern(List<VibrationInterval> intervals) : IVibrationPattern
{
    public VibrationPattern() : this([])
    {
    }

    public VibrationPattern(int[] durationMs, byte[] intensity) : this(Pair(durationMs, intensity))
    {
    }

    /// <summary>
    /// The very list that was passed in, not a copy: a change to one shows in the other.
    /// </summary>
    public List<VibrationInterval> Intervals { get; } = intervals;

    IReadOnlyList<VibrationInterval> IVibrationPattern.Intervals => Intervals;

    /// <summary>
    /// Zip alone would stop at the shorter array and silently drop the rest, so unequal lengths
    /// throw. {100, 50} with {255, 128} gives 100 ms at 255, then 50 ms at 128.
    /// </summary>
    private static List<VibrationInterval> Pair(int[] durationMs, byte[] intensity) => durationMs.Length == intensity.Length
        ? [.. durationMs.Zip(intensity, (duration, strength) => new VibrationInterval(duration, strength))]
        : throw new ArgumentOutOfRangeException(null, $"'{nameof(durationMs)}' and '{nameof(intensity)}' must be the same length.");
}
