/*
 * Checks daily rewards, free draws, weekly offers, energy and the poster bonus against the clock,
 * including one that is wrong. Each test keeps one profile and opens players on it at chosen
 * dates, so what a later player sees depends on the earlier ones and their order. Ready and
 * Collect work on the daily rewards, and Watch shows one advertisement and returns its result.
 */
namespace Vortane.Tests;

/// <summary>What players get for coming back, and for watching advertisements.</summary>
public sealed class FirstDaysTests
{
    /// <summary>
    /// Ten minutes before midnight UTC, so even a short time later falls on another date. The 20
    /// hours used below end at 19:50 on the next day, before a full day is over.
    /// </summary>
    private static readonly DateTime FirstStart = new(2030, 5, 1, 23, 50, 0, DateTimeKind.Utc);

    [Fact]
    public void DailyRewardsUnlockByTheClockOfTheFirstStart()
    {
        var profile = ProfileFile.InMemory();
        using (var player = new TestPlayer(profile, FirstStart))
        {
            Assert.Equal("coins", Ready(player));
            Collect(player, "coins");
            // A reward that was already taken and one that is still locked are refused with the
            // same exception.
            Assert.Throws<InvalidOperationException>(() => Collect(player, "coins"));
            Assert.Throws<InvalidOperationException>(() => Collect(player, "imke"));
            Assert.Equal(250 + player.Get<DailyRewardService>().Configs[0].Reward.Count, player.Balance("SOFT_CURRENCY"));
        }

        using (var player = new TestPlayer(profile, FirstStart.AddHours(20)))
        {
            Assert.Equal("imke", Ready(player));
            Collect(player, "imke");
            Assert.Contains(player.Get<HeroService>().GetAll(), hero => hero.Config.Id == "imke");
        }

        using (var player = new TestPlayer(profile, FirstStart.AddDays(30)))
        {
            var service = player.Get<DailyRewardService>();
            // All that is left is collected from last to first, so the order of the list is no
            // condition. ToArray fixes the choice before collecting changes it.
            foreach (var config in service.Configs.Where(service.CanCollect).Reverse().ToArray())
                Collect(player, config.Id);
            Assert.Contains(player.Get<EquipmentService>().GetAll(), item => item.Config.Id == "pointer" && item.Rarity == EntityRarity.Rare);
            Assert.True(service.IsBannerAvailable);
            // The banner outlives the last reward and goes only as time passes.
            player.Pass(TimeSpan.FromHours(24));
            Assert.False(service.IsBannerAvailable);
        }
    }

    [Fact]
    public void ClockSetAheadAtTheFirstStartCostsNothing()
    {
        var profile = ProfileFile.InMemory();
        // Opened and closed at once: all this start leaves behind is a profile first used a year
        // too late.
        new TestPlayer(profile, FirstStart.AddYears(1)).Dispose();
        using (var back = new TestPlayer(profile, FirstStart))
            Assert.Equal("coins", Ready(back));
        using var player = new TestPlayer(profile, FirstStart.AddHours(20));
        // Both are ready, as "coins" was not taken before. The days thus count from the corrected
        // date; from the later one, "imke" would be a year away.
        Assert.Equal("coins imke", Ready(player));
    }

    /// <summary>A computer with an empty battery starts each day with a date long past, until it gets the time from the network.</summary>
    [Fact]
    public void EmptyClockGivesNothingOnceItIsRight()
    {
        var profile = ProfileFile.InMemory();
        var empty = new DateTime(2009, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        // Uses up all that comes back with time: the first reward, a case, the weekly offer and 20
        // of the 60 energy.
        using (var player = new TestPlayer(profile, empty))
        {
            Collect(player, "coins");
            player.Run(() => player.Get<CaseOffersService>().Purchase("silver-case"));
            player.Run(() => player.Get<SetOffersService>().PurchaseWeeklyAsync("crate-of-the-week").Forget());
            player.Run(() => player.Get<CurrencyService>().Deduct("ENERGY", 20));
            player.Save();
        }

        // Each call is a further start on the same profile, so these lines cannot change places.
        // The jump of years from the empty clock refills nothing, nor does going back to it.
        // Counted from the first right date, 20 hours bring the next reward and full energy, and
        // 25 hours the free draw; the weekly offer stays used up throughout.
        Assert.Equal(("", false, 0, 40), Given(FirstStart));
        Assert.Equal(("", false, 0, 40), Given(empty));
        Assert.Equal(("imke", false, 0, 60), Given(FirstStart.AddHours(20)));
        Assert.Equal(("imke", true, 0, 60), Given(FirstStart.AddHours(25)));

        (string, bool, int, long) Given(DateTime date)
        {
            using var player = new TestPlayer(profile, date);
            player.Pass(TimeSpan.FromSeconds(0.01));
            return (
                Ready(player),
                player.Get<CaseOffersService>().GetOffers().GetOffer("silver-case").FreeDraw!.Value.IsActive,
                player.Get<SetOffersService>().GetWeeklyOffers().Offers[0].PurchaseLeft,
                player.Balance("ENERGY"));
        }
    }

    [Fact]
    public void PosterPaysOnceInFourHours()
    {
        var profile = ProfileFile.InMemory();
        using (var player = new TestPlayer(profile, FirstStart))
        {
            // An advertisement that fails pays nothing and does not start the waiting time, so it
            // can be tried again at once.
            player.Ads.Result = new AdShowResult { Error = "No poster." };
            Assert.Equal(PurchaseError.Advertising, Watch(player).Error);
            Assert.True(player.Get<AdBonusService>().IsAvailable());
            player.Ads.Result = new AdShowResult { Success = true };
            var reward = GameContent.All.LoadNow<AdBonusConfig>("configs/poster-bonus").Reward.Quantity;
            Assert.Equal(reward, Watch(player).Rewards!.Single().Quantity);
            Assert.Equal(250 + reward, player.Balance("SOFT_CURRENCY"));
            // 3.9 hours are 3 hours and 54 minutes, just short of the four. The next block tests
            // the full four with a restart in between.
            player.Pass(TimeSpan.FromHours(3.9));
            Assert.False(player.Get<AdBonusService>().IsAvailable());
        }

        using (var player = new TestPlayer(profile, FirstStart.AddHours(4)))
            Assert.True(player.Get<AdBonusService>().IsAvailable());
    }

    private static PurchaseResult Watch(TestPlayer player)
    {
        PurchaseResult? result = null;
        player.Run(() => Show().Forget());
        // Requires the advertisement to have finished within Run; otherwise there is no result yet
        // and Value throws.
        return result!.Value;

        // This service is created here with the player's Ads, while the tests ask the one from
        // Get. They agree only because the waiting time is kept outside the service object.
        async Task Show() => result = await player.World.Container.Create<AdBonusService>(player.Ads).ShowAdAsync();
    }

    private static string Ready(TestPlayer player)
    {
        var service = player.Get<DailyRewardService>();
        // Gives the ids in the order of the configs, such as "coins imke", or an empty text when
        // nothing is ready.
        return string.Join(' ', service.Configs.Where(service.CanCollect).Select(config => config.Id));
    }

    /// <summary>
    /// Single throws InvalidOperationException for an unknown id, the same type a refused reward
    /// gives. An id used in a Throws assertion must therefore exist.
    /// </summary>
    private static void Collect(TestPlayer player, string id) =>
        player.Run(() => player.Get<DailyRewardService>().Collect(player.Get<DailyRewardService>().Configs.Single(config => config.Id == id)));
}
