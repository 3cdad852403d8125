namespace Vortane.Core;

/// <summary>A countdown that reports its progress.</summary>
public sealed class PercentTimer(TimeSpan interval, bool ignoreTimeScale) : Timer(interval, ignoreTimeScale)
{
    /// <summary>0 at the start, 1 at the end, and a little more after the last frame.</summary>
    public double PassedPercent => Passed.TotalSeconds / Interval.TotalSeconds;

    public void SetPassedTime(TimeSpan passedTime) => Passed = passedTime < Interval ? passedTime : Interval;
}
