/*
 * Checks that the chosen rate is the screen's rate divided by a whole number, the lowest that
 * isn't under the wanted 60: 144 gives 72, 240 gives 60.
 */
namespace Engine.Desktop.Tests;

public sealed class FramePaceTests
{
    /// <summary>
    /// Rates reported one too low count as the full ones, so 143 gives 72 like 144. An unknown rate
    /// of 0 gives 60. For 165, a third would be 55, so it is halved to 82.5.
    /// </summary>
    [Theory]
    [InlineData(0, 60)]
    [InlineData(59, 60)]
    [InlineData(60, 60)]
    [InlineData(74, 75)]
    [InlineData(75, 75)]
    [InlineData(119, 60)]
    [InlineData(143, 72)]
    [InlineData(144, 72)]
    [InlineData(165, 82.5)]
    [InlineData(240, 60)]
    public void EveryPictureStaysEquallyLong(int screen, double rate) => Assert.Equal(rate, FramePace.EvenRate(60, screen));
}
