/*
 * Plays the shop's offers, gifts and gachas through purchases, restarts and shifted clocks. A
 * typical test buys with one TestPlayer, closes it and opens another on the same profile at a
 * chosen date, so that only stored state links the two. Expected amounts and prices are mostly
 * read from the offer configs, and balances are compared with the 250 coins and 50 gems of a new
 * player. Purchases that return a task go through Buy, which moves game time on until they end;
 * the others run directly in player.Run.
 */
namespace Vortane.Tests;

/// <summary>Each offer of the shop is given once for its price, through restarts, midnights and wrong clocks.</summary>
public sealed class ShopTests
{
    /// <summary>
    /// An hour before midnight, so that ten minutes later is still the same day and an hour and a
    /// second later is the next.
    /// </summary>
    private static readonly DateTime Evening = new(2030, 5, 1, 23, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Shared by the players of one test and never between tests, since xUnit makes a new instance
    /// for every case.
    /// </summary>
    private readonly ProfileFile _profile = ProfileFile.InMemory();

    /// <summary>The first three advertisements a day give coins; then coins cost gems.</summary>
    [Theory]
    [InlineData("a restart", "00:10:00", PurchaseMethod.Currency, 0)]
    [InlineData("midnight", "01:00:01", PurchaseMethod.Advertising, 3)]
    [InlineData("a week away", "7.00:00:00", PurchaseMethod.Advertising, 3)]
    [InlineData("a clock set back", "-5.00:00:00", PurchaseMethod.Currency, 0)]
    public void PostersForCoinsComeBackAtMidnight(string why, string later, PurchaseMethod method, int left)
    {
        var config = Load<SilverOfferConfig>("silver/coins-60");
        using (var player = new TestPlayer(_profile, Evening))
        {
            // These three are paid with advertisements: the sum below shows that they took no
            // gems.
            for (var i = 0; i < 3; i++)
                Assert.Equal(config.Product.Quantity, Buy(player, () => player.Get<SilverOffersService>().PurchaseAsync("coins-60")).Rewards!.Single().Quantity);
            // The fourth purchase of the day finds no advertisement left and is charged in gems.
            Buy(player, () => player.Get<SilverOffersService>().PurchaseAsync("coins-60"));
            Assert.Equal((250 + 4 * config.Product.Quantity, 50 - config.Price!.Count), (player.Balance("SOFT_CURRENCY"), player.Balance("HARD_CURRENCY")));
        }

        // The first player must be closed by now, so that the second one starts from the stored
        // counters at the shifted date.
        using (var player = new TestPlayer(_profile, Evening + TimeSpan.Parse(later)))
        {
            var offer = player.Get<SilverOffersService>().GetOffers().GetOffer("coins-60");
            Assert.True((offer.PurchaseMethod, offer.AdPurchaseLeft) == (method, left), $"{why}: {offer.PurchaseMethod}, {offer.AdPurchaseLeft} left");
            // However wrong the clock was, the player never waits longer than a day.
            player.Pass(TimeSpan.FromHours(24.1));
            // The offer was fetched before the time passed and is read again here, so it has to
            // follow the service. In the rows that began with none left, the counter has come back
            // within the 24.1 hours.
            Assert.Equal(3, offer.AdPurchaseLeft);
        }
    }

    [Fact]
    public void PosterThatIsNotSeenChangesNothing()
    {
        using var player = new TestPlayer(_profile, Evening);
        // Has to be set before the purchase, and the shop below is built with these same
        // advertisements so that the failure reaches it.
        player.Ads.Result = new AdShowResult { Error = "No poster." };
        player.ExpectError("Failed to show rewarded video for offer 'coins-60' reason 'No poster.'");
        var shop = player.World.Container.Create<SilverOffersService>(player.World.Container.Create<OfferPayment>(player.Ads));
        // A poster that fails is reported in the result and not thrown, unlike the purchase that
        // is refused below.
        Assert.Equal(PurchaseError.Advertising, Buy(player, () => shop.PurchaseAsync("coins-60")).Error);
        // Neither coins nor the day's count may move: the player can still watch all three.
        Assert.Equal((250, 3), (player.Balance("SOFT_CURRENCY"), shop.GetOffers().GetOffer("coins-60").AdPurchaseLeft));
        // This offer is refused with an exception, and the gems stay as they were.
        Assert.Throws<InvalidOperationException>(() => Buy(player, () => shop.PurchaseAsync("coins-2600")));
        Assert.Equal(50, player.Balance("HARD_CURRENCY"));
    }

    [Fact]
    public void FirstGemsAreDoubledOnceForEver()
    {
        var gems = Load<GoldOfferConfig>("gold/gems-5").Product.Quantity;
        using (var player = new TestPlayer(_profile, Evening))
        {
            // The first purchase gives double, the next two the plain amount, and a fourth on the
            // same day is refused. Together that is 2 + 1 + 1 = 4 times the amount on top of the
            // 50 gems.
            Assert.Equal(2 * gems, Buy(player, () => player.Get<GoldOffersService>().PurchaseAsync("gems-5")).Rewards!.Single().Quantity);
            Assert.Equal(gems, Buy(player, () => player.Get<GoldOffersService>().PurchaseAsync("gems-5")).Rewards!.Single().Quantity);
            Buy(player, () => player.Get<GoldOffersService>().PurchaseAsync("gems-5"));
            Assert.Throws<InvalidOperationException>(() => Buy(player, () => player.Get<GoldOffersService>().PurchaseAsync("gems-5")));
            Assert.Equal(50 + 4 * gems, player.Balance("HARD_CURRENCY"));
        }

        // A day later the offer can be bought again, but the doubling is spent for good.
        using (var player = new TestPlayer(_profile, Evening.AddDays(1)))
            Assert.Equal(gems, Buy(player, () => player.Get<GoldOffersService>().PurchaseAsync("gems-5")).Rewards!.Single().Quantity);
    }

    [Fact]
    public void SetsOfTheDayAndOfTheWeekComeBackOnTheirOwn()
    {
        using (var player = new TestPlayer(_profile, Evening))
        {
            var daily = Load<SetOfferConfig>("sets/tea-trolley").Products;
            var weekly = Load<SetOfferConfig>("sets/crate-of-the-week").Products;
            Assert.Equal(daily.Sum(product => product.Quantity), Buy(player, () => player.Get<SetOffersService>().PurchaseDailyAsync("tea-trolley")).Rewards!.Sum(reward => reward.Quantity));
            Buy(player, () => player.Get<SetOffersService>().PurchaseWeeklyAsync("crate-of-the-week"));
            Assert.Throws<InvalidOperationException>(() => Buy(player, () => player.Get<SetOffersService>().PurchaseDailyAsync("tea-trolley")));
            // Both sets may hold this currency, so their shares are added up before the
            // comparison.
            Assert.Equal(Count(daily.Concat(weekly), "GACHA_CURRENCY"), player.Balance("GACHA_CURRENCY"));
            Assert.Equal(Count(weekly, "elite-key"), player.Balance("elite-key"));
        }

        // These lines go forward in time on one profile, and their order matters. Half an hour
        // later it is 23:30 and both sets are sold out, a day later only the daily one is back,
        // and after seven days the weekly one is too.
        Assert.Equal((0, 0), Left(Evening.AddMinutes(30)));
        Assert.Equal((1, 0), Left(Evening.AddDays(1)));
        Assert.Equal((1, 1), Left(Evening.AddDays(7)));

        static int Count(IEnumerable<RewardableEntityQuantity<RewardableEntityConfig>> products, string id) =>
            products.Where(product => product.Entity.Id == id).Sum(product => product.Quantity);

        (int, int) Left(DateTime date)
        {
            // Opens the profile anew for each date, so the counts come from the stored purchases
            // and not from a running service.
            using var player = new TestPlayer(_profile, date);
            var sets = player.Get<SetOffersService>();
            return (sets.GetDailyOffers().Offers[0].PurchaseLeft, sets.GetWeeklyOffers().Offers[0].PurchaseLeft);
        }
    }

    [Fact]
    public void WeekOfTheSetsRunsOnThroughRestartsWhereNothingIsBought()
    {
        // The first call starts the week on an empty profile and the second opens it three days
        // later. Equal times mean that the start of the week was stored although nothing was
        // bought; otherwise the second would lie later.
        Assert.Equal(NextWeek(Evening), NextWeek(Evening.AddDays(3)));

        DateTime NextWeek(DateTime date)
        {
            using var player = new TestPlayer(_profile, date);
            return player.Get<SetOffersService>().GetWeeklyOffers().UpdateTime;
        }
    }

    [Fact]
    public void DailyOffersChangeAtMidnightAndNotBefore()
    {
        string[] first;
        using (var player = new TestPlayer(_profile, Evening))
        {
            var shop = player.Get<DailyOffersService>();
            player.Run(() => player.Get<CurrencyService>().Add("SOFT_CURRENCY", 1000));
            // Copied into an array now, since the offers are to be compared after the restart and
            // after midnight.
            first = Shown(shop);
            var product = Load<DailyOfferConfig>("daily/tokens").Products[0];
            Assert.Equal(product.Entity.Quantity, player.Run(() => shop.Purchase("tokens")).Single().Quantity);
            Assert.Throws<InvalidOperationException>(() => player.Run(() => shop.Purchase("tokens")));
            // The 250 coins of a new player and the 1000 added, less a single price: the refused
            // second purchase took nothing.
            Assert.Equal(1250 - product.Price.Count, player.Balance("SOFT_CURRENCY"));
        }

        // It is 23:50, still the same day. The other seed makes it likely that a new draw at the
        // start would show as different offers.
        using (var player = new TestPlayer(_profile, Evening.AddMinutes(50), seed: 2))
        {
            var shop = player.Get<DailyOffersService>();
            Assert.Equal(first, Shown(shop));
            Assert.True(shop.GetOffers().GetOffer("tokens").IsPurchased);
            var updates = 0;
            shop.Updated += () => updates++;
            // Eleven minutes lead from 23:50 to 00:01, across midnight once, hence a single
            // update.
            player.Pass(TimeSpan.FromMinutes(11));
            Assert.Equal(1, updates);
            Assert.False(shop.GetOffers().GetOffer("tokens").IsPurchased);
            // Apart from the ticket, an offer may not show anything that was on sale the day
            // before, in whichever place it stood.
            Assert.All(shop.GetOffers().Offers.Where(offer => offer.Id != "ticket"), offer => Assert.DoesNotContain(offer.Product.Entity.Id, first));
        }

        static string[] Shown(DailyOffersService shop) => [.. shop.GetOffers().Offers.Select(offer => offer.Product.Entity.Id)];
    }

    /// <summary>Free once a day, then a key, then gems; the tenth draw is a Rare.</summary>
    [Fact]
    public void CasesTakeWhatTheySayAndKeepTheirPromise()
    {
        using (var player = new TestPlayer(_profile, Evening))
        {
            var shop = player.Get<CaseOffersService>();
            var currencies = player.Get<CurrencyService>();
            var offer = shop.GetOffers().GetOffer("silver-case");
            player.Run(() => currencies.Add("silver-key", 8));
            player.Run(() => shop.Purchase(offer.Id));
            // The first draw is the free one, so all eight keys and the gems are still there.
            Assert.Equal((8, 50, false), (player.Balance("silver-key"), player.Balance("HARD_CURRENCY"), offer.FreeDraw!.Value.IsActive));
            // Eight draws use up the eight keys. With the free one that makes nine, so one attempt
            // is left until the guarantee.
            for (var i = 0; i < 8; i++)
                player.Run(() => shop.Purchase(offer.Id));
            Assert.Equal((0, 50, 1), (player.Balance("silver-key"), player.Balance("HARD_CURRENCY"), offer.RarityGuarantee!.Value.RemainAttempts));
        }

        // It is midnight now, but the free draw comes back a day after its use and not with the
        // date. With no keys left, this tenth draw has to be paid in gems.
        using (var player = new TestPlayer(_profile, Evening.AddHours(1)))
        {
            var shop = player.Get<CaseOffersService>();
            Assert.True(player.Run(() => shop.Purchase("silver-case")).Entity.Rarity >= EntityRarity.Rare);
            var price = Load<CaseOfferConfig>("cases/offers/silver").Price.Count;
            Assert.Equal(50 - price, player.Balance("HARD_CURRENCY"));
            // Leaves the player one gem short of a draw. At a price of 20, 30 gems are left, 50 -
            // 40 + 1 = 11 are taken and 19 remain. At a price of 30 the 20 left are too few
            // already, and the lower bound of zero keeps the amount from going negative.
            player.Run(() => player.Get<CurrencyService>().Deduct("HARD_CURRENCY", Math.Max(50 - 2 * price + 1, 0)));
            Assert.Throws<InvalidOperationException>(() => player.Run(() => shop.Purchase("silver-case")));
            // The tenth draw set the count back to ten, and the refused one didn't use an attempt.
            Assert.Equal(10, shop.GetOffers().GetOffer("silver-case").RarityGuarantee!.Value.RemainAttempts);
            var activated = 0;
            shop.FreeDrawActivated += _ => activated++;
            // One hour and 23.1 hours make 24.1 since the free draw. The event is counted over
            // this and the further second, so it may come only once.
            player.Pass(TimeSpan.FromHours(23.1));
            player.Pass(TimeSpan.FromSeconds(1));
            Assert.Equal(1, activated);
        }
    }

    [Fact]
    public void ClockSetAheadCostsNoMoreThanADay()
    {
        // Uses the free draw a year ahead, so the stored time lies far in the future once the
        // clock is right again.
        using (var player = new TestPlayer(_profile, Evening.AddYears(1)))
            player.Run(() => player.Get<CaseOffersService>().Purchase("silver-case"));
        using (var player = new TestPlayer(_profile, Evening))
        {
            var offer = player.Get<CaseOffersService>().GetOffers().GetOffer("silver-case");
            var daily = player.Get<DailyOffersService>().GetOffers();
            // The wrong clock doesn't give a second free draw at once; the wait is cut to a day.
            Assert.False(offer.FreeDraw!.Value.IsActive);
            player.Pass(TimeSpan.FromHours(24.1));
            player.Pass(TimeSpan.FromSeconds(1));
            Assert.True(offer.FreeDraw!.Value.IsActive);
            // Read after 24.1 hours have passed: the next change must lie about a day ahead at
            // most, and not a year.
            Assert.InRange(daily.UpdateTime, Evening.AddDays(1), Evening.AddDays(2.1));
        }
    }

    [Fact]
    public void GiftsAreGivenOnceAndWhenTheirMissionIsReached()
    {
        using (var player = new TestPlayer(_profile, Evening))
        {
            var gifts = player.Get<ArenaOffersService>();
            Buy(player, () => gifts.PurchaseAsync("gift-rust-harbour"));
            Assert.Throws<InvalidOperationException>(() => Buy(player, () => gifts.PurchaseAsync("gift-rust-harbour")));
            // The gift of a mission that isn't reached is refused; the same call succeeds after
            // Reach.
            Assert.Throws<InvalidOperationException>(() => Buy(player, () => gifts.PurchaseAsync("gift-pier-seven")));
            Reach(player, "pier-seven");
            Buy(player, () => gifts.PurchaseAsync("gift-pier-seven"));
            Assert.Equal(Load<BannerOfferVariantConfig>("banner/welcome-aboard").Products.Sum(product => product.Quantity), Buy(player, () => player.Get<BannerOfferService>().PurchaseAsync("welcome-aboard")).Rewards!.Sum(reward => reward.Quantity));
        }

        using (var player = new TestPlayer(_profile, Evening.AddDays(1)))
        {
            // Both gifts must still count as bought on the next day, for they don't come back like
            // the daily offers.
            Assert.Equal(2, player.Get<ArenaOffersService>().GetOffers().Offers.Count(offer => offer is { IsAvailable: true, IsPurchased: true }));
            Assert.Throws<InvalidOperationException>(() => Buy(player, () => player.Get<BannerOfferService>().PurchaseAsync("welcome-aboard")));
            // A bought banner disappears from the list as well as refusing another purchase.
            Assert.Empty(player.Get<BannerOfferService>().GetVariants());
        }
    }

    /// <summary>A gift of a locked mission can't be viewed, so the badge ignores it.</summary>
    [Fact]
    public void BadgeOfTheGiftsGoesOutWhenAllThatAreOpenWereSeen()
    {
        using var player = new TestPlayer(_profile, Evening);
        var badge = player.Get<ArenaOffersNotifierService>();
        Assert.False(badge.IsAllViewed());
        player.Run(() => badge.SetOfferViewed("gift-rust-harbour"));
        // The gift of pier-seven is still unseen here, but locked. Reaching its mission opens it,
        // and the badge lights up again.
        Assert.True(badge.IsAllViewed());
        Reach(player, "pier-seven");
        Assert.False(badge.IsAllViewed());
    }

    /// <summary>Seven of the eight prizes can be won once in each round, the eighth any number of times.</summary>
    [Fact]
    public void GachaGivesEachPrizeOfItsRoundOnce()
    {
        using (var player = new TestPlayer(_profile, Evening))
        {
            var gachas = player.Get<GachaService>();
            Assert.Throws<InvalidOperationException>(() => player.Run(() => gachas.Roll("captains-locker")));
            player.ExpectError("Not enough currency.");
            player.Run(() => player.Get<CurrencyService>().Add("GACHA_CURRENCY", 1000));
            var drawn = new List<GachaRewardModel>();
            // Rolls until the roster index moves on, which is the end of the first round. The
            // number of draws is open, because the prize that can repeat may come in between.
            while (gachas.GetRewardRosterIndex("lost-property") == 0)
                drawn.Add(player.Run(() => gachas.Roll("lost-property")));
            var once = drawn.Where(reward => reward.Rarity != GachaRarity.ExtraRare).Select(reward => reward.Index).Order();
            // Without the repeatable prize, the sorted indexes must be 0 to 6 with no gap and no
            // duplicate.
            Assert.Equal(Enumerable.Range(0, 7), once);
            // Some prizes are this currency themselves, one piece each, and are taken off again.
            // Ten draws at a price of 10 with two such prizes leave 902, and 902 - 2 = 900.
            Assert.Equal(1000 - drawn.Count * GameContent.All.LoadNow<GachaConfig>("configs/gacha/lost-property").Price.Count, player.Balance("GACHA_CURRENCY") - drawn.Count(reward => reward.Reward.Id == "GACHA_CURRENCY"));
            // Goes on into the second round until one prize is collected, so that the restart
            // below has both an index and a collection to restore.
            while (!gachas.GetAll().First().CollectedRewards.Any())
                player.Run(() => gachas.Roll("lost-property"));
        }

        using (var player = new TestPlayer(_profile, Evening))
        {
            var model = player.Get<GachaService>().GetAll().First();
            Assert.Equal((1, 1), (model.RewardRosterIndex, model.CollectedRewards.Count));
        }
    }

    /// <summary>Between two starts, rosters may have been removed, or all their open prizes.</summary>
    [Theory]
    [InlineData(9, 3, 0, 0)]
    [InlineData(3, 3, 3, 3)]
    [InlineData(3, 8, 0, 0)]
    public void GachaFindsItsWayAfterItsRostersHaveChanged(int roster, int collected, int expectedRoster, int expectedCollected)
    {
        using var player = new TestPlayer(_profile, Evening);
        var gachas = player.Get<GachaService>();
        // Starts the service again with a made-up stored state. Roster 9 doesn't exist and begins
        // anew at 0, roster 3 with three prizes taken is kept, and with all eight taken it has
        // nothing left to draw and begins anew too.
        gachas.Init(gachas.Configs, [new GachaEntity("lost-property", roster, Enumerable.Range(0, collected).ToDictionary(i => i, _ => "coins"))]);
        var model = gachas.GetAll().First();
        Assert.Equal((expectedRoster, expectedCollected, 8), (model.RewardRosterIndex, model.CollectedRewards.Count, model.Rewards.Count));
    }

    private static T Load<T>(string offer) where T : Asset => GameContent.All.LoadNow<T>("configs/shop/" + offer);

    /// <summary>
    /// Completes mission after mission by reporting all its waves. The wanted one must be the
    /// current one or lie ahead, as the loop ends only when it is reached.
    /// </summary>
    private static void Reach(TestPlayer player, string mission)
    {
        var campaign = player.Get<CampaignService>();
        while (campaign.GetProgress().CurrentMission.Config.Id != mission)
            player.Run(() => campaign.UpdateProgress(campaign.GetProgress().CurrentMission.TotalWaves));
    }

    /// <summary>
    /// Starts the purchase and gives it up to 50 steps of 0.1 s, five seconds of game time, to end.
    /// Waiting in real time would not move the game on.
    /// </summary>
    private static PurchaseResult Buy(TestPlayer player, Func<Task<PurchaseResult>> purchase)
    {
        var buying = player.Run(purchase);
        for (var i = 0; i < 50 && !buying.IsCompleted; i++)
            player.Pass(TimeSpan.FromSeconds(0.1));
        Assert.True(buying.IsCompleted, "The purchase doesn't end.");
        // Throws the purchase's own exception and not an AggregateException, which Assert.Throws
        // needs because it accepts only the exact type.
        return buying.GetAwaiter().GetResult();
    }
}
