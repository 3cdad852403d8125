/*
 * Checks number comparison, compact and clock texts, and percentages, with values at which
 * rounding, zero or overflow would show.
 */
namespace Corestone.Runtime.Tests;

public class NumberTests
{
    /// <summary>
    /// The tolerance grows with the numbers: at a million 0.5 is still equal and 2 is not, while
    /// near zero even 1e-7 is a difference.
    /// </summary>
    [Theory]
    [InlineData("too far apart near zero", 0, 1e-7f, false)]
    [InlineData("large numbers round coarsely", 1_000_000, 1_000_000.5f, true)]
    [InlineData("large numbers still differ", 1_000_000, 1_000_002, false)]
    public void ApproximatelyEqual(string why, float a, float b, bool expected) => Assert.True(expected == a.Approximately(b), why);

    /// <summary>
    /// Digits are cut off, not rounded, so 999,999 does not turn into 1000.0K, and negative numbers
    /// are cut towards zero. int.MinValue, whose absolute value does not fit an int, is written in
    /// full.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1000, "1.0K")]
    [InlineData(1999, "1.9K")]
    [InlineData(999_999, "999.9K")]
    [InlineData(1_000_000, "1.0M")]
    [InlineData(-1550, "-1.5K")]
    [InlineData(int.MaxValue, "2.1B")]
    [InlineData(int.MinValue, "-2147483648")]
    public void CompactNumbersNeverShowMore(int number, string expected) => Assert.Equal(expected, NumberFormatUtils.ToCompactString(number));

    [Fact]
    public void ClockTextsShowAllHoursAndMinutes()
    {
        // One day and two hours make 26 hours: the largest unit shown takes up what lies above it.
        var long_ = new TimeSpan(1, 2, 3, 4);
        Assert.Equal("26:03:04", TimeSpanStringUtils.ToHhMmSs(long_));
        Assert.Equal("26 03 04", TimeSpanStringUtils.ToHhMmSs(long_, " "));
        Assert.Equal("26:03", TimeSpanStringUtils.ToHhMm(long_));
        Assert.Equal("00:00:05", TimeSpanStringUtils.ToHhMmSs(TimeSpan.FromSeconds(5)));
        Assert.Equal("62:03", TimeSpanStringUtils.ToMmSs(new TimeSpan(1, 2, 3)));
    }

    [Fact]
    public void PartsOfAWhole()
    {
        // A whole of 0 gives 0 instead of a division by zero, and a proportion may exceed 1.
        Assert.Equal((0, 75), (Percentage.Calc(5, 0), Percentage.Calc(3, 4)));
        Assert.Equal((0, 1.5f), (Proportion.Calc(5, 0), Proportion.Calc(6, 4)));
        Assert.Equal((25, 0.25f), (Percentage.Convert(0.25f), Percentiling.IntExtensions.ToProportion(25)));
    }
}
