/*
 * Checks the text forms of numbers, play times, data sizes, colours and localized times. Most are
 * extension methods that need no world; only the localized ones read their words from the texts of
 * an entered World.
 */
namespace Vortane.Infrastructure.Tests;

public class FormattingTests
{
    /// <summary>
    /// Up to 9999 the number stays whole. Rounding to one decimal goes to the even digit on a tie:
    /// 12.35 and 12.45 both give 12,4. From 99,950 on, which would round to 100,0, the decimal is
    /// dropped, and 999,999 is cut to 999K instead of becoming 1000K.
    /// </summary>
    [Theory]
    [InlineData(9999, "9999")]
    [InlineData(12.5f, "12.5")]
    [InlineData(-7, "-7")]
    [InlineData(10_000, "10,0K")]
    [InlineData(12_345, "12,3K")]
    [InlineData(12_350, "12,4K")]
    [InlineData(12_450, "12,4K")]
    [InlineData(-12_345, "-12,3K")]
    [InlineData(19_960, "20,0K")]
    [InlineData(99_949, "99,9K")]
    [InlineData(99_950, "100K")]
    [InlineData(100_000, "100K")]
    [InlineData(999_999, "999K")]
    [InlineData(1_000_000, "1,0M")]
    [InlineData(1_950_000, "2,0M")]
    [InlineData(2_500_000, "2,5M")]
    [InlineData(3_000_000_000, "3000,0M")]
    public void ShortNotation(float value, string expected) => Assert.Equal(expected, value.ToShortNotation());

    /// <summary>
    /// Times are rounded down to coarse steps: 299 seconds are 4 whole minutes and give 2m, 599 are
    /// 9 and give 5m. The last row shows float precision: 3.6e12 is stored 40,960 lower, which
    /// costs over 11 hours.
    /// </summary>
    [Theory]
    [InlineData(37.5f, "30s")]
    [InlineData(59, "50s")]
    [InlineData(60, "1m")]
    [InlineData(299, "2m")]
    [InlineData(599, "5m")]
    [InlineData(600, "10m")]
    [InlineData(3599, "50m")]
    [InlineData(7300, "2h")]
    [InlineData(3.6e12f, "999999988h")]
    public void Playtime(float seconds, string expected) => Assert.Equal(expected, seconds.ToPlaytimeString());

    /// <summary>
    /// Units change at powers of 1024, and GByte is the largest one: 5 &lt;&lt; 40 bytes give 5,120
    /// of them.
    /// </summary>
    [Theory]
    [InlineData(0, DataUnit.Byte, 0)]
    [InlineData(1_023, DataUnit.Byte, 1_023)]
    [InlineData(1_536, DataUnit.KByte, 1.5f)]
    [InlineData(1_048_575, DataUnit.KByte, 1_023.999f)]
    [InlineData(1_048_576, DataUnit.MByte, 1)]
    [InlineData(5L << 40, DataUnit.GByte, 5_120)]
    public void DataSizes(long bytes, DataUnit unit, float size)
    {
        Assert.Equal(unit, bytes.GetMaxDataUnit());
        Assert.Equal(size, bytes.ConvertToDataUnit(unit), 0.001f);
    }

    [Fact]
    public void ColouredText()
    {
        Assert.Equal("<color=red>5</color>", "5".ColorizeHtml("red"));
        Assert.Equal("<color=#FF0000FF>5</color>", "5".Colorize(new Color(1, 0, 0)));
    }

    [Fact]
    public void TimesAndUnitsSpeakThePlayersLanguage()
    {
        using var world = new World();
        using var entered = world.Enter();
        world.Texts.Source = new TextSource(new LanguageTexts("English", new TextTable(new()
        {
            ["Common/Time/Days"] = "days",
            ["Common/Time/Hours"] = "h",
            ["Common/Time/Minutes"] = "min",
            ["Common/DataUnit/MByte/Short"] = "MB",
        })));
        Assert.Equal("23:05:09", new TimeSpan(23, 5, 9).ToCardNotation());
        Assert.Equal("3 days", new TimeSpan(3, 4, 0, 0).ToCardNotation());
        // Days are turned into hours here, 4 * 24 + 5 = 101, and the minutes are padded to two
        // digits.
        Assert.Equal("101 h 05 min", new TimeSpan(4, 5, 5, 0).ToToastNotation());
        Assert.Equal("MB", DataUnit.MByte.LocalizeShort());
    }
}
