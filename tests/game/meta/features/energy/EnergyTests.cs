/*
 * Checks how spent energy returns with time, both while a player runs and between two starts on
 * one profile. The restart test spends in a first TestPlayer, closes it, opens a second one at a
 * shifted date and then moves its clock on in steps. The other tests stay within a single player
 * and look at spending twice, filling beyond the cap and allocations. The balance starts at the
 * cap of 60, so 10 spent leave 50.
 */
using Engine.Tests;

namespace Vortane.Tests;

/// <summary>A point comes back every five minutes, up to sixty.</summary>
public sealed class EnergyTests
{
    private static readonly DateTime Evening = new(2030, 5, 1, 20, 0, 0, DateTimeKind.Utc);

    [Theory]
    [InlineData("not yet", 10, "00:04:59", 50)]
    [InlineData("just over", 10, "00:05:01", 51)]
    [InlineData("two and a half", 10, "00:12:30", 52, 53)]
    [InlineData("a night", 60, "10:00:00", 60)]
    [InlineData("the clock was set back", 10, "-3.00:00:00", 50)]
    public void ComesBackWhileTheGameIsClosed(string why, int spent, string away, int expected, int? soon = null)
    {
        var profile = ProfileFile.InMemory();
        using (var player = new TestPlayer(profile, Evening))
            player.Run(() => player.Get<CurrencyService>().Deduct("ENERGY", spent));
        using (var player = new TestPlayer(profile, Evening + TimeSpan.Parse(away)))
        {
            player.Pass(TimeSpan.FromSeconds(0.01));
            Assert.True(expected == player.Balance("ENERGY"), $"{why}: {player.Balance("ENERGY")}");
            // The time of a point that is being refilled isn't lost, and a wrong clock costs no more than that.
            player.Pass(TimeSpan.FromSeconds(150.5));
            // Without a fifth value the balance is compared with itself, so this step tests only
            // the row that gives one: 750 s away and 150.51 s here make 900.51 s, which is the
            // third point.
            Assert.True((soon ?? player.Balance("ENERGY")) == player.Balance("ENERGY"), $"{why}, soon: {player.Balance("ENERGY")}");
            player.Pass(TimeSpan.FromSeconds(150));
            Assert.True(Math.Min(expected + 1, 60) == player.Balance("ENERGY"), $"{why}, later: {player.Balance("ENERGY")}");
        }
    }

    [Fact]
    public void SpendingAgainDoesNotBeginAnewAndAGiftMayFillItBeyondTheEdge()
    {
        using var player = new TestPlayer(date: Evening);
        var currencies = player.Get<CurrencyService>();
        player.Run(() => currencies.Deduct("ENERGY", 5));
        player.Pass(TimeSpan.FromMinutes(4));
        player.Run(() => currencies.Deduct("ENERGY", 5));
        player.Pass(TimeSpan.FromSeconds(61));
        // The two spendings leave 50, and 240 s plus 61 s make 301 s. A timer begun anew by the
        // second spending would still show 50.
        Assert.Equal(51, player.Balance("ENERGY"));
        player.Run(() => currencies.Add("ENERGY", 30));
        player.Pass(TimeSpan.FromHours(1));
        Assert.Equal((81, false), (player.Balance("ENERGY"), player.Get<EnergyModel>().IsTimerActive));
    }

    /// <summary>The timer runs in nearly every battle.</summary>
    [Fact]
    public void WaitingForItAllocatesNothing()
    {
        using var player = new TestPlayer(date: Evening);
        player.Run(() => player.Get<CurrencyService>().Deduct("ENERGY", 5));
        player.Save();
        Allocations.AssertNone(() =>
        {
            // A hundred ticks of a millisecond stay far below five minutes, so no point falls due
            // while allocations are counted.
            for (var i = 0; i < 100; i++)
                player.World.Tick(0.001f);
        });
    }
}
