/*
 * Plays thirty days on one profile, with a new TestPlayer each day, and keeps its own ledger of
 * balances and items beside the game. Follow hooks the ledger to the events of the services, so it
 * moves only by what they announce. The next morning Compare holds it against what the restarted
 * game has loaded. Compare must come before Follow, which adds the loaded items to the ledger and
 * would hide one that the ledger lacks. Between the two ends of a day, Play fights, collects and
 * spends while about a quarter of the service calls fail.
 */
namespace Vortane.Tests;

/// <summary>
/// A player's first month in a second: battles won and lost, upgrades, merges, gifts, advertisements, a new name, a
/// restart a day, and services that fail in between. Every evening all balances add up to the last coin.
/// </summary>
public sealed class MonthTests
{
    /// <summary>
    /// Fixed seed, so the draws come in the same sequence on each run. Fail, Play and Spend share
    /// it: one more draw anywhere shifts all that follow.
    /// </summary>
    private readonly Random _random = new(7);
    private readonly Dictionary<string, long> _balances = [];
    /// <summary>
    /// Ids of equipment and heroes together, kept over the restarts like the balances.
    /// </summary>
    private readonly HashSet<string> _items = [];
    private int _failures;

    [Fact]
    public void EverythingAddsUp()
    {
        var profile = ProfileFile.InMemory();
        var morning = new DateTime(2030, 5, 1, 8, 0, 0, DateTimeKind.Utc);
        for (var day = 0; day < 30; day++)
        {
            // Each day starts at 8:00 UTC. Twelve battles of five minutes take one hour, so the
            // game is then closed for about 23 hours.
            using var player = new TestPlayer(profile, morning.AddDays(day), seed: day);
            Compare(player, day);
            player.Line.FailureOf = Fail;
            player.ExpectError("An exception occured while syncing data");
            player.ExpectError("The service is away.");
            player.ExpectError("rejected the nickname");
            Follow(player);
            for (var battle = 0; battle < 12; battle++)
                Play(player);
            // The player is disposed at the end of this turn of the loop, after this line, so its
            // closing work meets no made-up failures.
            player.Line.FailureOf = null;
        }

        // Shows that the failures did happen; a month in which the hook was hardly asked would
        // prove nothing.
        Assert.True(_failures > 50, $"Only {_failures} calls have failed.");
    }

    private Exception? Fail(string call)
    {
        // Next(4) gives 0 to 3 and only 0 goes on, so one call in four fails.
        if (_random.Next(4) > 0)
            return null;
        _failures++;
        return new ServiceException(ServiceException.Unavailable, "The service is away.");
    }

    private void Follow(TestPlayer player)
    {
        var currencies = player.Get<CurrencyService>();
        // True only on the first day, because the last line of this method fills the set. Later
        // days carry their balances on instead of taking them from the game, or Compare would have
        // nothing of its own to hold against it.
        if (_items.Count == 0)
        {
            foreach (var currency in currencies.GetAll())
                _balances[currency.Id] = currency.Count;
        }

        // The services belong to today's player, so subscribing again each day does not count a
        // change twice. A currency first seen here starts from 0, while a deduction needs an entry
        // that exists.
        currencies.Added += (id, count) => _balances[id] = _balances.GetValueOrDefault(id) + count;
        currencies.Deducted += (id, count) => _balances[id] -= count;
        var equipment = player.Get<EquipmentService>();
        equipment.Added += id => _items.Add(id);
        equipment.Deleted += id => _items.Remove(id);
        var heroes = player.Get<HeroService>();
        heroes.Added += id => _items.Add(id);
        // Brings in what a new player starts with, for which no event was heard. On later days
        // Compare has just found both sets equal, so this adds nothing.
        _items.UnionWith(equipment.GetAll().Select(item => item.Id).Concat(heroes.GetAll().Select(hero => hero.Id)));
    }

    private void Compare(TestPlayer player, int day)
    {
        foreach (var (id, count) in _balances)
        {
            // Energy was refilled while the game was closed.
            if (id != "ENERGY")
                Assert.True(count == player.Balance(id), $"Day {day}: {id} is {player.Balance(id)} in place of {count}.");
        }

        // Takes over the loaded energy as the start of the new day, since the ledger cannot know
        // the refill.
        _balances["ENERGY"] = player.Balance("ENERGY");
        var items = player.Get<EquipmentService>().GetAll().Select(item => item.Id).Concat(player.Get<HeroService>().GetAll().Select(hero => hero.Id));
        // On day 0 the ledger is still empty while the new player already owns things.
        if (day > 0)
            Assert.True(_items.SetEquals(items), $"Day {day}: items were lost or doubled.");
    }

    private void Play(TestPlayer player)
    {
        var energy = player.Get<EnergyModel>().Config;
        player.Run(() =>
        {
            var currencies = player.Get<CurrencyService>();
            // This return leaves only the action. The five minutes and the save below still
            // follow, so a day without energy goes on.
            if (!currencies.HasEnough(energy.CurrencyId, energy.EnergyForBattle))
                return;
            currencies.Deduct(energy.CurrencyId, energy.EnergyForBattle);
            var campaign = player.Get<CampaignService>();
            // The upper bound of Next is exclusive: with 3 waves the result is 0 to 3, from a
            // battle lost at once to a completed mission.
            campaign.UpdateProgress(_random.Next(campaign.GetProgress().CurrentMission.TotalWaves + 1));
            currencies.Add("SOFT_CURRENCY", _random.Next(200));
            Collect(player);
            Spend(player);
        });
        player.Pass(TimeSpan.FromMinutes(5));
        player.Save();
    }

    private static void Collect(TestPlayer player)
    {
        var rewards = player.Get<CampaignRewardsService>();
        foreach (var mission in rewards.GetRewards().Missions)
        {
            foreach (var wave in mission.WaveRewards.Where(wave => !wave.IsCollected))
            {
                // WaveIndex counts from 0 and WavesPassed is a number of waves: after 2 passed
                // waves, 0 and 1 can be collected.
                if (wave.WaveIndex < player.Get<CampaignService>().GetProgress().Missions[mission.MissionIndex].WavesPassed)
                    rewards.CollectRewards(mission.MissionIndex, wave.WaveIndex);
            }
        }

        var daily = player.Get<DailyRewardService>();
        // ToArray settles the list before the first reward is collected, as collecting changes the
        // answer of CanCollect.
        foreach (var config in daily.Configs.Where(daily.CanCollect).ToArray())
            daily.Collect(config);
    }

    private static void Shop(TestPlayer player)
    {
        var currencies = player.Get<CurrencyService>();
        var daily = player.Get<DailyOffersService>();
        foreach (var offer in daily.GetOffers().Offers.Where(offer => !offer.IsPurchased && currencies.HasEnough(offer.Price)).ToArray())
        {
            // The filter above judged each offer by the balance before shopping. An earlier
            // purchase may have spent that money, so it is checked again.
            if (currencies.HasEnough(offer.Price))
                daily.Purchase(offer.Id);
        }

        var cases = player.Get<CaseOffersService>();
        foreach (var offer in cases.GetOffers().Offers)
        {
            // Buys until the free draw is used and the price is out of reach. The offer is not
            // fetched again, so the loop ends only if a purchase shows in this same object or in
            // the balance.
            while (offer.FreeDraw is { IsActive: true } || currencies.HasEnough(cases.GetOfferPrice(offer)))
                cases.Purchase(offer.Id);
        }

        var gachas = player.Get<GachaService>();
        foreach (var gacha in gachas.GetAll())
        {
            // Ends when the balance falls below the price, which therefore has to be above zero.
            while (currencies.HasEnough(gacha.Price))
                gachas.Roll(gacha.Id);
        }

        var gifts = player.Get<ArenaOffersService>();
        foreach (var gift in gifts.GetOffers().Offers.Where(gift => gift is { IsAvailable: true, IsPurchased: false }))
            gifts.PurchaseAsync(gift.Id).Forget();
    }

    private void Spend(TestPlayer player)
    {
        var inventory = player.Get<InventoryFacade>();
        foreach (var hero in inventory.GetAllAvailableHeroes().ToArray())
            inventory.UpgradeHero(hero);
        foreach (var slot in inventory.GetAllSlots().ToArray())
            inventory.FastUpgradeSlot(slot.Type);
        // Next(3) gives 0 to 2, so a reward of nothing is collected now and then as well.
        player.Get<RewardCollectorService>().Collect(player.Get<EquipmentService>().Configs["hard-hat"], _random.Next(3));
        Shop(player);
        // Merging comes after the reward and the shop, so that what they brought is merged too.
        player.Get<EquipmentMergeService>().MergeAll();
        // There are only five names, so the player sometimes asks for the one he already has.
        player.Get<PlayerService>().SetNicknameAsync($"Teacup {_random.Next(5)}").Forget();
    }
}
