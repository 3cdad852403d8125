/*
 * Starts players one after another on the same in-memory profile: one writes progress and spoils
 * parts of it, the next has to cope with what it finds. The constructor prepares a profile with
 * values of the wrong type, which some tests use as it is; others begin with a clean one and
 * damage it in their own way. The last test runs a whole game on it to see when the player is
 * told.
 */
namespace Vortane.Tests;

/// <summary>Damaged values in a player's progress are lost, but nothing else, and the player is told.</summary>
public sealed class DamagedProgressTests
{
    private readonly ProfileFile _profile = ProfileFile.InMemory();

    public DamagedProgressTests()
    {
        using var player = new TestPlayer(_profile);
        var heroes = player.Get<HeroService>();
        player.Run(() =>
        {
            // Moves everything away from its starting value, so that the tests can tell what was
            // kept from what was reset.
            player.Get<CampaignService>().UpdateProgress(99);
            player.Get<CurrencyService>().Add("SOFT_CURRENCY", 10000);
            player.Get<InventoryFacade>().FastUpgradeSlot(EquipmentType.RangeWeapon);
            heroes.Upgrade(heroes.GetSelected()!.Id);
        });
        // The sound progress is saved first, and the damage is then written over parts of it.
        player.Save();
        player.Run(() =>
        {
            // A text stands where a record belongs, and a number where the hero's identifier
            // belongs. Below, all equipment and the selected hero get the same treatment.
            player.Get<IOnlineData>().Save(new Dictionary<string, object?> { ["DailyRewards"] = "a text", ["InventorySeedInstalled"] = "a text", ["SelectedHero"] = 7 }).Forget();
            foreach (var id in player.Get<EquipmentService>().GetAll().Select(item => item.Id).Append(heroes.GetSelected()!.Id))
                player.Get<IOnlineInventory>().UpdateItem(id, "a text").Forget();
        });
    }

    [Fact]
    public void TheRestStays()
    {
        for (var start = 1; start <= 2; start++)
        {
            using var player = new TestPlayer(_profile);
            // Only the first start may meet the unreadable values; the second must find a profile
            // that reads without errors.
            if (start == 1)
                player.ExpectError("The JSON value could not be converted");
            Assert.True(player.HasStarted);
            // Campaign and slots were not damaged and keep their progress.
            Assert.Equal(1, player.Get<CampaignService>().GetProgress().CurrentMission.Index);
            Assert.NotEqual(0, player.Get<InventoryFacade>().GetSlot(EquipmentType.RangeWeapon).Level);
            // The upgrade was stored in the hero's spoiled item, so it is lost; equipment falls
            // back to the rarity of its config.
            Assert.Equal(0, player.Get<HeroService>().GetSelected()!.Level);
            Assert.All(player.Get<EquipmentService>().GetAll(), item => Assert.Equal(item.Config.Rarity, item.Rarity));
            Assert.Equal(DailyRewardStatus.Ready, player.Get<DailyRewardService>().GetStatus(player.Get<DailyRewardService>().Configs[0]));
        }
    }

    /// <summary>Without a slot of each type, no hero could be shown any more.</summary>
    [Fact]
    public void DamagedSlotsBeginAgain()
    {
        var profile = ProfileFile.InMemory();
        using (var player = new TestPlayer(profile))
        {
            player.Save();
            player.Run(() => player.Get<IOnlineData>().Save(new Dictionary<string, object?> { ["EquipmentSlots"] = "a text" }).Forget());
        }

        using var later = new TestPlayer(profile);
        later.ExpectError("The JSON value could not be converted");
        // All six slots are there again, though their whole record was unreadable.
        Assert.Equal(6, later.Get<InventoryFacade>().GetAllSlots().Count());
        // The rebuilt slots must also be usable: an upgrade made on them has to survive a save and
        // another start.
        later.Run(() => later.Get<InventoryFacade>().FastUpgradeSlot(EquipmentType.RangeWeapon));
        later.Save();
        using var last = new TestPlayer(profile);
        Assert.Equal(1, last.Get<InventoryFacade>().GetSlot(EquipmentType.RangeWeapon).Level);
    }

    /// <summary>No server would admit the player with the values that somebody has edited by hand.</summary>
    [Fact]
    public void ImpossibleValuesAreLeftOut()
    {
        var profile = ProfileFile.InMemory();
        using (var player = new TestPlayer(profile))
        {
            player.Save();
            var weapon = player.Get<InventoryFacade>().GetSlot(EquipmentType.RangeWeapon).EquipmentId;
            player.Run(() =>
            {
                // These values have the right types and can be read, so no error is announced;
                // they are merely out of range.
                player.Get<IOnlineInventory>().UpdateItem(player.Get<HeroService>().GetSelected()!.Id, new HeroItemEntityData { Level = 1000 }).Forget();
                player.Get<IOnlineInventory>().UpdateItem(weapon, new EquipmentItemEntityData { Rarity = (EntityRarity)99 }).Forget();
                // One sound slot, one with an impossible level and a weapon that is already in
                // use, and one of an unknown type. The other four are missing.
                var record = new Dictionary<EquipmentType, EquipmentSlotEntityData>
                {
                    [EquipmentType.RangeWeapon] = new() { Level = 3, EquipmentId = weapon },
                    [EquipmentType.Head] = new() { Level = 1000, EquipmentId = weapon },
                    [(EquipmentType)99] = new(),
                };
                player.Get<IOnlineData>().Save(new Dictionary<string, object?> { ["EquipmentSlots"] = record }).Forget();
            });
        }

        using var later = new TestPlayer(profile);
        var (hero, slots) = (later.Get<HeroService>().GetSelected()!, later.Get<InventoryFacade>().GetAllSlots());
        Assert.Equal(hero.MaxLevel, hero.Level);
        // The good slot keeps its 3, the level of 1000 is cut to the maximum, missing slots are
        // filled in at level 0, and the unknown type is gone.
        Assert.Equal([3, slots.First().MaxLevel, 0, 0, 0, 0], slots.Select(slot => slot.Level));
        // The weapon counts once, in its own slot and not on the head. Its rarity of 99 has become
        // Common.
        var item = Assert.Single(later.Get<InventoryFacade>().GetEquippedItems());
        Assert.Equal((3, EntityRarity.Common), (item.Level, item.Model.Rarity));
    }

    /// <summary>These can be read, but not be used.</summary>
    [Fact]
    public void NoEditedRecordStopsTheStart()
    {
        using (var player = new TestPlayer(_profile))
        {
            // The profile from the constructor is still damaged at this first start.
            player.ExpectError("The JSON value could not be converted");
            // An empty entry in a list, an empty record, a time to which nothing can be added
            // without overflow, the same offer twice, and one mission in two records.
            player.Run(() => player.Get<IOnlineData>().Save(new Dictionary<string, object?>
            {
                ["CaseOffers"] = new { Offers = new object?[] { null } },
                ["Gacha"] = new Dictionary<string, object?> { ["lost-property"] = null },
                ["SilverOffers"] = new { UpdateTimestamp = DateTime.MaxValue },
                ["DailyOffers"] = new { Offers = new[] { new { Id = "tokens" }, new { Id = "tokens" } } },
                ["CampaignRewards"] = new { Missions = new[] { new { MissionIndex = 0, CollectedWaveIndices = new[] { 0 } }, new { MissionIndex = 0, CollectedWaveIndices = new[] { 2 } } } },
            }).Forget());
        }

        using var later = new TestPlayer(_profile);
        later.ExpectError("A list has an entry without content");
        Assert.True(later.HasStarted);
        // Wave 2 is collected only in the second record of mission 0, so that record has to count
        // too. Wave 1 is in neither and stays collectable.
        Assert.DoesNotContain((0, 2), later.Get<CampaignRewardsService>().GetCollectableWaves());
        Assert.Contains((0, 1), later.Get<CampaignRewardsService>().GetCollectableWaves());
        // The shop can't show an offer twice.
        Assert.Single(later.Get<DailyOffersService>().GetOffers().Offers, offer => offer.Id == "tokens");
    }

    [Fact]
    public void PlayerReadsOfItBeforeHePlaysAndNeverInABattle()
    {
        using var game = new TestGame(profile: _profile);
        game.ExpectError("The JSON value could not be converted");
        game.RunUntilScreen<UIPolicyScreen>();
        game.Press("Accept");
        game.RunUntil(() => IsTold("Part of your progress can't be read"));
        // Unless the message is confirmed, the start must not go on, however long it takes.
        game.RunTicks(60);
        Assert.IsType<UILoadingScreen>(game.Screen);
        game.Press("Confirm");
        game.RunUntilScreen<UIMainScreen>();

        game.Host();
        game.RunUntil(() => game.IsPlaying);
        // A fault reported during a battle is held back and shown only after the player has left
        // it.
        _profile.Report(ProfileFault.NotKept);
        game.RunTicks(60);
        Assert.False(IsTold("Your progress can't be saved"));
        game.LeaveBattle();
        game.RunUntil(() => IsTold("Your progress can't be saved"));
        game.Press("Confirm");
        // Once confirmed, the message must not come a second time.
        game.RunTicks(60);
        Assert.False(IsTold("Your progress can't be saved"));

        bool IsTold(string title) => game.World.Scenes.All<Text>().Exists(text => text.Content == title);
    }
}
