/*
 * Checks balances, hero and slot upgrades, equipping, merging and the selection of heroes against
 * one running game. The constructor takes the services from a player that xUnit builds anew for
 * every test case, and changes are made inside player.Run. Upgrade tests first set exact balances
 * with Set, computed from the price configs, and then compare the level reached with what is left.
 * The test of the item order uses its own profile instead, since it has to open it twice.
 */
namespace Vortane.Tests;

public sealed class InventoryTests : IDisposable
{
    private readonly TestPlayer _player = new();
    private readonly CurrencyService _currencies;
    private readonly InventoryFacade _inventory;
    private readonly EquipmentService _equipment;

    public InventoryTests()
    {
        _currencies = _player.Get<CurrencyService>();
        _inventory = _player.Get<InventoryFacade>();
        _equipment = _player.Get<EquipmentService>();
    }

    /// <summary>
    /// Looked up at each use, so a check after an upgrade or a change of selection sees the current
    /// state.
    /// </summary>
    private HeroItemModel Hero => _inventory.GetSelectedHero()!;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void BalancesHoldBetweenNothingAndTheLargestNumber()
    {
        _player.Run(() =>
        {
            // Collects the events in the order in which they come: first what was added or
            // deducted, then the new balance.
            var heard = new List<string>();
            _currencies.Added += (id, count) => heard.Add($"added {id} {count}");
            _currencies.Deducted += (id, count) => heard.Add($"deducted {id} {count}");
            _currencies.Changed += (id, count) => heard.Add($"{id} is {count}");
            _currencies.Deduct("SOFT_CURRENCY", 250);
            _currencies.Add("SOFT_CURRENCY", long.MaxValue - 7);
            // Only 7 fit below the largest number, so the balance stops there instead of
            // overflowing. The event still names the 100 that were asked for.
            _currencies.Add("SOFT_CURRENCY", 100);
            Assert.Equal(
                ["deducted SOFT_CURRENCY 250", "SOFT_CURRENCY is 0", $"added SOFT_CURRENCY {long.MaxValue - 7}", $"SOFT_CURRENCY is {long.MaxValue - 7}", "added SOFT_CURRENCY 100", $"SOFT_CURRENCY is {long.MaxValue}"],
                heard);
            Assert.Equal("Not enough 'HARD_CURRENCY' to deduct '51', actual balance '50'", Assert.Throws<ArgumentException>(() => _currencies.Deduct("HARD_CURRENCY", 51)).Message);
            Assert.Throws<ArgumentOutOfRangeException>(() => _currencies.Add("HARD_CURRENCY", -1));
            Assert.Throws<ArgumentOutOfRangeException>(() => _currencies.HasEnough("HARD_CURRENCY", -1));
            // A currency the player has none of counts as zero, and zero of it is always enough.
            Assert.True(_currencies.HasEnough("tank-token", 0) && !_currencies.HasEnough("tank-token", 1));
        });
    }

    [Fact]
    public void ListenerWhoFailsStopsNoPurchase()
    {
        _player.ExpectError("screen is broken");
        // The listener throws in the middle of the upgrade. Level and payment must both be
        // complete afterwards, and the error is only logged.
        _player.Get<HeroService>().LevelUpgraded += _ => throw new InvalidOperationException("The screen is broken.");
        _player.Run(() => _inventory.UpgradeHero(Hero));
        Assert.Equal((1, 250 - CoinsFor(1)), (Hero.Level, _player.Balance("SOFT_CURRENCY")));
    }

    [Fact]
    public void HeroGrowsAsFarAsSheIsPaidFor()
    {
        _player.Run(() =>
        {
            // Coins for four levels but no token, so the fifth attempt and the one before it
            // change nothing and throw nothing. Level 3 is reached, and the coins for level 4 are
            // kept until the token is there.
            Set("SOFT_CURRENCY", CoinsFor(4));
            for (var i = 0; i < 5; i++)
                _inventory.UpgradeHero(Hero);
            Assert.Equal(3, Hero.Level);
            Assert.False(_inventory.CanPayForHeroUpgrade(Hero, out var missing));
            Assert.Equal("striker-token", missing!.Id);
            _currencies.Add("striker-token", 1);
            _inventory.UpgradeHero(Hero);
        });
        Assert.Equal((4, 0, 0), (Hero.Level, _player.Balance("SOFT_CURRENCY"), _player.Balance("striker-token")));
    }

    [Theory]
    [InlineData("a coin short of the third level", EquipmentType.RangeWeapon, 3, 1, 2)]
    [InlineData("a coin short of the first", EquipmentType.RangeWeapon, 1, 1, 0)]
    [InlineData("an empty slot", EquipmentType.Head, 1, 0, 1)]
    public void SlotGrowsAsFarAsTheBalancesReach(string why, EquipmentType type, int wanted, int missing, int level)
    {
        var token = type == EquipmentType.Head ? "head-token" : "weapon-token";
        var prices = GameContent.All.LoadNow<EquipmentSlotConfig>(type == EquipmentType.Head ? "configs/slots/head" : "configs/slots/weapon").Upgrades;
        // Entry 0 belongs to level 0, so reaching level n takes the entries 0 to n. The row for
        // level 3 gets the sum of the entries 0 to 3, less one coin.
        var coins = prices.Take(wanted + 1).Sum(price => price.SoftPrice.Count) - missing;
        var tokens = prices.Take(wanted + 1).Sum(price => price.TokenPrice.Count);
        // What has to be left after the levels that could be paid. In the first row that is the
        // coin price of level 3 less one, and all the tokens of level 3: a level that fails for
        // coins takes no tokens either.
        var coinsLeft = coins - prices.Take(level + 1).Sum(price => price.SoftPrice.Count);
        var tokensLeft = tokens - prices.Take(level + 1).Sum(price => price.TokenPrice.Count);
        _player.Run(() =>
        {
            Set("SOFT_CURRENCY", coins);
            Set(token, tokens);
            _inventory.FastUpgradeSlot(type);
        });
        Assert.True((level, coinsLeft, tokensLeft) == (_inventory.GetSlot(type).Level, _player.Balance("SOFT_CURRENCY"), _player.Balance(token)), why);
    }

    [Fact]
    public void ClassItemsServeTheirClassOnly()
    {
        _player.Run(() =>
        {
            var weapon = _inventory.GetSlotEquipment(Hero, EquipmentType.RangeWeapon)!;
            // The weapon is all she wears at the start. The filter for tanks leaves it out, while
            // leaving out the support class keeps it.
            Assert.Empty(_inventory.GetEquippedItemsFiltered(HeroClass.Tank));
            Assert.Equal([weapon], _inventory.GetEquipmentsExceptHeroClass(HeroClass.Support));
            _inventory.UnequipEquipment(weapon);
            Assert.Empty(_inventory.GetEquippedItems());
            _inventory.EquipEquipment(Hero, weapon);
            Assert.Equal(weapon, _inventory.GetEquippedItems().Single().Model);
        });
    }

    /// <summary>Written as config:rarity; the equipped one has a star.</summary>
    [Theory]
    [InlineData("five of one", "hard-hat:1 hard-hat:1 hard-hat:1 hard-hat:1 hard-hat:1", "hard-hat:1 hard-hat:1 hard-hat:2")]
    [InlineData("nine cascade", "hard-hat:1 hard-hat:1 hard-hat:1 hard-hat:1 hard-hat:1 hard-hat:1 hard-hat:1 hard-hat:1 hard-hat:1", "hard-hat:3")]
    [InlineData("rarities meet", "hard-hat:1 hard-hat:1 hard-hat:1 hard-hat:2 hard-hat:2", "hard-hat:3")]
    [InlineData("nothing above the highest", "hard-hat:5 hard-hat:5 hard-hat:5", "hard-hat:5 hard-hat:5 hard-hat:5")]
    [InlineData("different things", "hard-hat:1 hard-hat:1 captains-cap:1", "captains-cap:1 hard-hat:1 hard-hat:1")]
    [InlineData("worn and youngest", "hard-hat:1 hard-hat:1 hard-hat:1*", "hard-hat:2*")]
    [InlineData("worn, and older ones catch up", "hard-hat:1 hard-hat:1 hard-hat:1 hard-hat:2 hard-hat:2*", "hard-hat:3*")]
    public void EqualItemsMerge(string why, string before, string after)
    {
        _player.Run(() =>
        {
            foreach (var item in before.Split(' '))
            {
                // The star is cut off before the number is read: "hard-hat:1*" becomes the config
                // "hard-hat" and rarity 1.
                _equipment.Add(item.Split(':')[0], (EntityRarity)int.Parse(item.TrimEnd('*').Split(':')[1]));
                // The item just added is the last in the list, so it can be equipped at once. This
                // relies on the order that the next test checks.
                if (item.EndsWith('*'))
                    _inventory.EquipEquipment(Hero, _equipment.GetAll().Last());
            }

            _player.Get<EquipmentMergeService>().MergeAll();
        });
        // Only head items count, as the player also owns a weapon. They are sorted as text, so the
        // expected strings have to be written in that order: "captains-cap:1" before "hard-hat:1".
        var left = _equipment.GetAll().Where(item => item.Config.Type == EquipmentType.Head)
            .Select(item => $"{item.Config.Id}:{(int)item.Rarity}{(item.Id == _inventory.GetSlot(EquipmentType.Head).EquipmentId ? "*" : "")}").Order(StringComparer.Ordinal);
        Assert.True(after == string.Join(' ', left), $"{why}: {string.Join(' ', left)}");
    }

    /// <summary>Merging keeps the first of three, the one that the player has worn for long.</summary>
    [Fact]
    public void ItemsStayInTheOrderInWhichTheyCame()
    {
        var profile = ProfileFile.InMemory();
        List<string> came = [];
        using (var player = new TestPlayer(profile))
        {
            var equipment = player.Get<EquipmentService>();
            came.AddRange(equipment.GetAll().Select(item => item.Id));
            // The list follows the events, so it also checks that they report the same items in
            // the same order as the service.
            equipment.Added += came.Add;
            equipment.Deleted += id => came.Remove(id);
            player.Run(() =>
            {
                for (var i = 0; i < 9; i++)
                {
                    equipment.Add("hard-hat");
                    // After every third item the last but one is deleted, which leaves gaps in the
                    // middle. A store that filled a gap with a later item would break the order
                    // here or after the restart.
                    if (i % 3 == 2)
                        equipment.Delete(came[^2]);
                }
            });
            Assert.Equal(came, equipment.GetAll().Select(item => item.Id));
            player.Save();
        }

        using var again = new TestPlayer(profile);
        Assert.Equal(came, again.Get<EquipmentService>().GetAll().Select(item => item.Id));
    }

    [Fact]
    public void MergingByHandRefusesWhatWouldLoseSomething()
    {
        var merging = _player.Get<EquipmentMergeService>();
        IReadOnlyList<EquipmentItemModel>? merged = null;
        merging.MergeCompleted += items => merged = items;
        _player.ExpectError("Required 3 items to merge");
        _player.ExpectError("Items are different");
        _player.Run(() =>
        {
            for (var i = 0; i < 3; i++)
                _equipment.Add("hard-hat", EntityRarity.Common);
            _equipment.Add("hard-hat", EntityRarity.Uncommon);
            var hats = _equipment.GetAll().Where(item => item.Config.Id == "hard-hat").ToArray();
            // The same hat three times is a single item and is refused; otherwise two hats that
            // don't exist would be used up.
            merging.Merge([hats[0], hats[0], hats[0]]);
            // The config is the same but the fourth hat is Uncommon, and a merge needs equal
            // rarity too.
            merging.Merge([hats[0], hats[1], hats[3]]);
            Assert.Null(merged);
            Assert.Equal(4, _equipment.GetAll().Count(item => item.Config.Id == "hard-hat"));

            // The equipped one is used up, the first one stays.
            _inventory.EquipEquipment(Hero, hats[1]);
            // By hand, the first in the list is kept and raised by one rarity, even when another
            // is worn. The slot must then let go of the hat that was used up. MergeAll, in
            // contrast, leaves the result worn.
            merging.Merge(hats[..3]);
            Assert.Equal((hats[0].Id, EntityRarity.Uncommon), (merged!.Single().Id, merged!.Single().Rarity));
            Assert.Equal("", _inventory.GetSlot(EquipmentType.Head).EquipmentId);
        });
    }

    [Fact]
    public void WhoeverIsSelectedIsThere()
    {
        var heroes = _player.Get<HeroService>();
        _player.Run(() =>
        {
            // Level 19 is the last one, so this second fenna can be added but not upgraded, and
            // level 20 is refused from the start.
            heroes.Add("fenna", 19);
            var other = heroes.GetAll().Last();
            Assert.Contains("not have upgrades for level '20'", Assert.Throws<ArgumentException>(() => heroes.Add("fenna", 20)).Message);
            Assert.Contains("max level reached", Assert.Throws<InvalidOperationException>(() => heroes.Upgrade(other.Id)).Message);
            heroes.Select(other.Id);
            heroes.Delete(other.Id);
            // Deleting the selected hero passes the selection to one who is left, so it never
            // points at nobody while heroes remain.
            Assert.Equal("fenna", heroes.GetSelected()!.Config.Id);
        });
    }

    /// <summary>The total cost of her first levels.</summary>
    private static long CoinsFor(int levels) => GameContent.All.LoadNow<UnitUpgradeConfig>("configs/levels/fenna").Levels.Take(levels + 1)
        .Sum(level => level.Prices.Where(price => price.CurrencyId == "SOFT_CURRENCY").Sum(price => price.Count));

    /// <summary>
    /// Empties the balance before adding, so that what a new player owns doesn't count. The count
    /// may not be negative, since Add refuses that.
    /// </summary>
    private void Set(string currency, long count)
    {
        _currencies.Deduct(currency, _player.Balance(currency));
        _currencies.Add(currency, count);
    }
}
