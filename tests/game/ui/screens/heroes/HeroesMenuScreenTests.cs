/*
 * Walks through the heroes screen as a player would: upgrading, buying and choosing heroes, and
 * equipping, sorting and exchanging things. Each test hands its preparations to Open, which
 * carries them out in the main menu before the screen is opened. Afterwards the tests press
 * buttons by name or tap cards, and compare what the screen shows with what the hero, currency and
 * equipment services hold. Screen, Heroes and Currencies are looked up anew at every use, so they
 * stay right after a visit to another screen.
 */
using System.Globalization;

namespace Vortane.Tests;

/// <summary>What players can do with their heroes between battles, on the screen for it.</summary>
public sealed class HeroesMenuScreenTests : IDisposable
{
    private readonly TestGame _game = TestGame.InMenu();

    private UIHeroesMenuScreen Screen => (UIHeroesMenuScreen)_game.Screen!;

    private HeroService Heroes => _game.World.Container.Resolve<HeroService>();

    private CurrencyService Currencies => _game.World.Container.Resolve<CurrencyService>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void AHeroGrowsAndWhatIsShownGrowsWithHim()
    {
        Open(() => Currencies.Add("SOFT_CURRENCY", 10_000));
        var health = Number("Health");
        for (var level = 1; level <= 3; level++)
            _game.Press("Upgrade");
        // The number shown is one above the hero's own level, which counts from zero: three
        // upgrades show 4 here while Level is 3 below.
        Assert.Equal(4, Number("Level"));
        Assert.True(Number("Health") > health);
        // The 250 coins of a new profile and the 10 000 added make 10 250. The first four entries
        // cover the starting level and the three gained.
        Assert.Equal(10_250 - GameContent.All.LoadNow<UnitUpgradeConfig>("configs/levels/fenna").Levels.Take(4).Sum(level => level.Prices.Sum(price => price.Count)), Currencies.Get("SOFT_CURRENCY").Count);

        // The next level is a new rank: it needs a confirmation and a medal. Its button is in the same place.
        _game.Press("RankUp");
        // Without the medal, the press must not even open the confirmation.
        Assert.False(_game.World.Scenes.All<UIHeroRankUpgradePanel>().Count > 0);
        Assert.False(Screen.HeroPanel.UpgradeButton.SceneObject.Active);
        _game.Run(() => Currencies.Add("striker-token", 1));
        _game.RunTicks(30);
        _game.Press("RankUp");
        // The first press only opened the confirmation, so the level is unchanged. The second
        // press, on the button in the panel, carries it out.
        Assert.Equal(3, Screen.CurrentHero.Level);
        _game.Press("RankUp");
        Assert.Equal(4, Screen.CurrentHero.Level);
        Assert.True(Screen.HeroPanel.UpgradeButton.SceneObject.Active);
    }

    /// <summary>With three decimals, many players would read thousands.</summary>
    [Fact]
    public void StrengthHasTwoDecimalsAtMost()
    {
        Open(() =>
        {
            Heroes.Add("boje");
            // Select wants the id of the owned hero, which is looked up by the id of its config.
            // Chosen before the screen opens, Boje is the one in view from the start.
            Heroes.Select(Heroes.GetAll().Single(hero => hero.Config.Id == "boje").Id);
        });
        while (Heroes.CanUpgradeLevel(Screen.CurrentHero))
        {
            _game.Run(() => Heroes.Upgrade(Screen.CurrentHero.Id));
            // The upgrade went past the screen straight to the service, so the card is tapped to
            // bring the hero's new numbers into view.
            Tap(CardOf("boje"));
            // "12", "12.5" and "12.34" pass, "12.345" does not.
            foreach (var name in (string[])["Damage", "Health"])
                Assert.Matches(@"^\d+(\.\d\d?)?$", Screen.HeroPanel.SceneObject.Find($"{name}/Value")!.Get<Text>()!.Content);
        }
    }

    [Fact]
    public void AHeroIsBoughtLitAndChosen()
    {
        // Five more than the price, so that the remainder shows that exactly the price was taken.
        Open(() => Currencies.Add("boje-fragments", GameContent.All.LoadNow<HeroItemConfig>("configs/heroes/boje").Price.Count + 5));
        Tap(CardOf("boje"));
        Assert.Equal("boje", Screen.CurrentHero.Config.Id);
        _game.Press("Buy");
        Assert.Equal(5, Currencies.Get("boje-fragments").Count);
        // Buying a hero doesn't choose him: he is in view, but the former one stays selected until
        // "Choose" is pressed.
        Assert.True(CardOf("boje").Data is { IsAvailable: true, IsHighlighted: true, IsSelected: false });
        // A tap closes the window that introduces the hero, once its animation has ended.
        _game.RunTicks(120);
        Tap(_game.World.Scenes.All<UIHeroRewardDisplayModal>().Single());

        _game.Press("Choose");
        Assert.Equal("boje", Heroes.GetSelected()!.Config.Id);
        Assert.True(CardOf("boje").Data.IsSelected);
        Assert.False(CardOf("fenna").Data.IsSelected);
        // A Tank can't use the rifle in the slot.
        Assert.Empty(_game.World.Container.Resolve<InventoryFacade>().GetEquippedItems());
    }

    [Fact]
    public void ItemsArePutOnComparedSwappedAndTakenOff()
    {
        var equipment = _game.World.Container.Resolve<EquipmentService>();
        Open(() =>
        {
            equipment.Add("hard-hat", EntityRarity.Common);
            equipment.Add("hard-hat", EntityRarity.Rare);
            equipment.Add("doorbell", EntityRarity.Common);
        });
        var head = Screen.EquipmentSlots.Get(EquipmentType.Head);
        // The best item comes first; those that the hero can't use are listed separately.
        Assert.Equal([EntityRarity.Rare, EntityRarity.Common], Screen.CurrentClassEquipmentContainer.Select(card => card.Data.Rarity));

        // The best comes first, so the last card is the common hat.
        Tap(Screen.CurrentClassEquipmentContainer.Last());
        _game.Press("Equip");
        Assert.Equal(EntityRarity.Common, head.Equipment.Rarity);
        Assert.False(Screen.EquipmentItemInfoModal.IsShown);

        // The common hat has left the list for the slot, so only the rare one is there.
        Tap(Screen.CurrentClassEquipmentContainer.Single());
        // With the slot taken, a tap doesn't open the usual item window; the offer to swap comes
        // instead.
        Assert.False(Screen.EquipmentItemInfoModal.IsShown);
        _game.Press("Swap");
        Assert.Equal(EntityRarity.Rare, head.Equipment.Rarity);

        Tap(head);
        _game.Press("Unequip");
        Assert.Equal("", _game.World.Container.Resolve<EquipmentSlotService>().Get(EquipmentType.Head).EquipmentId);
        // Both hats are back: the one swapped out before and the one just taken off.
        Assert.Equal(2, Screen.CurrentClassEquipmentContainer.Count());
    }

    /// <summary>All heroes share the slots.</summary>
    [Fact]
    public void AWeaponForTheHeroInViewIsMissedByTheSelectedOne()
    {
        // Boje is added but not selected, so Fenna stays the selected hero while his card is in
        // view.
        Open(() =>
        {
            Heroes.Add("boje");
            _game.World.Container.Resolve<EquipmentService>().Add("doorbell");
        });
        Tap(CardOf("boje"));
        Tap(Screen.CurrentClassEquipmentContainer.Single());
        _game.Press("Equip");
        // The weapon goes into the slot that both use, and Fenna can't handle it. The message
        // therefore names her, not the hero in view.
        Assert.Equal("Now Fenna has to do without.", _game.World.Scenes.Single<UIToastMessage>().GetBelow<Text>()!.Content);
    }

    [Fact]
    public void ABadgeLeadsToTheWorkshopOnceThreeAreEqual()
    {
        var equipment = _game.World.Container.Resolve<EquipmentService>();
        Open(() => equipment.Add("hard-hat"));
        var badge = Screen.SceneObject.Find("Body/Pages/Equipment/Tools/Workshop/Badge")!;
        // The same wait comes before both checks, so the badge has had equal time to appear with
        // one hat and with three.
        _game.RunTicks(70);
        Assert.False(badge.Active);
        _game.Run(() =>
        {
            equipment.Add("hard-hat");
            equipment.Add("hard-hat");
        });
        _game.RunTicks(70);
        Assert.True(badge.Active);
    }

    [Fact]
    public void BackFromTheWorkshopItBeginsWithTheSelectedHeroAgain()
    {
        Open(() => { });
        Tap(CardOf("imke"));
        Assert.Equal("imke", Screen.CurrentHero.Config.Id);
        _game.Press("Workshop");
        _game.RunUntilScreen<UIEquipmentMergeScreen>();
        // Added while the other screen is open, so the list must be brought up to date on the way
        // back.
        _game.Run(() => _game.World.Container.Resolve<EquipmentService>().Add("hard-hat"));
        _game.Press("Back");
        _game.RunUntilScreen<UIHeroesMenuScreen>();
        // Looking at Imke didn't select her, and the screen returns to the selected hero.
        Assert.Equal("fenna", Screen.CurrentHero.Config.Id);
        Assert.Single(Screen.CurrentClassEquipmentContainer);
    }

    [Fact]
    public void AnUpgradeShinesOnlyOnce()
    {
        Open(() => Currencies.Add("SOFT_CURRENCY", 1000));
        _game.Press("Upgrade");
        Assert.Contains(Screen.GetAllBelow<ParticleSystem>(), system => system.IsPlaying);
        _game.Press("Workshop");
        _game.RunUntilScreen<UIEquipmentMergeScreen>();
        _game.Press("Back");
        _game.RunUntilScreen<UIHeroesMenuScreen>();
        // The effect was cut short by leaving, and it must neither go on nor start again on
        // return.
        Assert.DoesNotContain(Screen.GetAllBelow<ParticleSystem>(), system => system.IsPlaying);
    }

    [Fact]
    public void WhoHasBoughtTheMissingFragmentsCanExchangeThem()
    {
        Open(() => Currencies.Add("boje-fragments", 3));
        Tap(_game.World.Scenes.All<UIEquipmentTokenCard>().Single(card => card.Data.Id == "boje-fragments"));
        // Three fragments are too few, so this press leads to the shop.
        _game.Press("Exchange");
        _game.RunUntilScreen<UIShopScreen>();
        _game.Run(() => Currencies.Add("boje-fragments", 3));
        _game.Press("Back");
        _game.RunUntilScreen<UIHeroesMenuScreen>();
        // The same button now exchanges, without another tap on the card. Of 3 + 3 = 6 fragments,
        // one token takes five and one is left.
        _game.Press("Exchange");
        Assert.Equal((1, 1), (Currencies.Get("tank-token").Count, Currencies.Get("boje-fragments").Count));
    }

    [Fact]
    public void SortedItemsAreShownFromTheFirst()
    {
        Open(() =>
        {
            // Enough items to make the list longer than its window, so that it can be scrolled.
            for (var i = 0; i < 40; i++)
                _game.World.Container.Resolve<EquipmentService>().Add("hard-hat");
        });
        // Vertically, 0 is the end of the list and 1 its beginning, so sorting must bring the
        // position from 0 to 1.
        _game.Run(() => Screen.EquipmentScroll.Position = Vector2.Zero);
        Assert.Equal(0, Screen.EquipmentScroll.Position.Y, 0.01);
        _game.Press("Sort");
        Assert.Equal(1, Screen.EquipmentScroll.Position.Y, 0.01);
    }

    private void Open(Action prepare)
    {
        _game.Run(prepare);
        _game.Press("Heroes");
        _game.RunUntilScreen<UIHeroesMenuScreen>();
        _game.RunTicks(2);
    }

    /// <summary>
    /// The text is read with a decimal point whatever the machine's culture. A value with other
    /// characters in it makes the parse throw.
    /// </summary>
    private float Number(string name) => float.Parse(Screen.HeroPanel.SceneObject.Find($"{name}/Value")!.Get<Text>()!.Content, CultureInfo.InvariantCulture);

    private UIHeroItemCard CardOf(string hero) => _game.World.Scenes.All<UIHeroCardsContainer>().Single().Single(card => card.Data.Hero.Config.Id == hero);

    /// <summary>
    /// The tick lets the screen react before the caller looks at it or presses something else.
    /// </summary>
    private void Tap(SceneComponent target)
    {
        _game.World.Pointers.Tap((UiRect)target.Transform);
        _game.RunTicks(1);
    }
}
