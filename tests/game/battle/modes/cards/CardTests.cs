/*
 * Drives a unit's cards on a battle server and checks what the server, a joined client and its
 * screen make of them. ServerInit sets the cards that can come, PopulateSelectableCards opens an
 * offer and a selection closes it, so the next offer has to wait for that selection. Some tests
 * call UnitNetworkCards on the server directly; others send requests from the client's hero or
 * keyboard and let the battle run until they have arrived. The robot tests spawn inspectors of a
 * chosen level and look for the effects of their cards.
 */
namespace Vortane.Tests.Battle;

public sealed class CardTests
{
    /// <summary>Cards are offered and exchanged, one is chosen, and chosen again it gets stronger; a client sees the same.</summary>
    [Fact]
    public void ACardIsOfferedTakenAndRises()
    {
        using var battle = new TestBattle(dedicated: true, content: Cards());
        var client = battle.Join();
        var robot = battle.Spawn("carrier", new(0, 0, 6));
        var card = battle.Services.Resolve<IConfigCollection<CardConfig>>()["thick"];
        var cards = robot.UnitNetworkCards;
        var events = new List<string>();
        battle.Server.Run(() => cards.ServerInit([new CardDto(card, 1)], [], []));
        // The client's copy of the robot has to be there and initialized before its card events
        // can be subscribed to.
        battle.RunUntil(() => TestBattle.On(client, robot) is { UnitNetworkState.IsInitialized: true });
        var seen = TestBattle.On(client, robot)!.UnitNetworkCards;
        seen.CardUsingStarted += used => events.Add($"+{used.StackLevel}");
        seen.CardUsingStopped += used => events.Add($"-{used.StackLevel}");
        var health = robot.UnitNetworkState.PropertiesProvider!.Health;

        battle.Server.Run(cards.PopulateSelectableCards);
        // While an offer is open, a second one is refused with an exception, so the later calls
        // come only after a selection.
        Assert.Throws<InvalidOperationException>(() => battle.Server.Run(cards.PopulateSelectableCards));
        Assert.False(cards.CanRerollSelectableCards);
        battle.Server.Run(() => cards.SelectCard(0));
        Assert.Equal(health + 100, robot.UnitNetworkState.PropertiesProvider!.Health);
        battle.Server.Run(cards.PopulateSelectableCards);
        // The first offer could not be exchanged; the second one can, but only once.
        Assert.True(cards.CanRerollSelectableCards);
        battle.Server.Run(cards.RerollSelectableCards);
        Assert.False(cards.CanRerollSelectableCards);
        battle.Server.Run(() => cards.SelectCard(0));
        // The second level replaces the first instead of adding to it: 100 goes and 300 comes, so
        // the gain is 300 and not 400.
        Assert.Equal(health + 300, robot.UnitNetworkState.PropertiesProvider!.Health);
        // It has reached its highest level, so it is no longer offered.
        battle.Server.Run(cards.PopulateSelectableCards);
        Assert.False(cards.HasSelectableCards);
        battle.Run(0.3);
        // On the client a rise is a stop of level 1 followed by a start of level 2; the run before
        // this gives the events time to arrive.
        Assert.Equal("+1 -1 +2", string.Join(' ', events));
    }

    /// <summary>The offered cards are on the player's screen, and a key chooses one.</summary>
    [Fact]
    public void ThePlayerTakesACardWithItsKey()
    {
        using var battle = new TestBattle(dedicated: true, content: Cards());
        var client = battle.Join();
        var hero = TestBattle.Hero(client);
        // Offers are made on the server's counterpart of the client's hero, while the panel and
        // the keys belong to the client.
        var cards = TestBattle.On(battle.Server, hero)!.UnitNetworkCards;
        var services = ((BattleState)client.State!).BattleContainer;
        var panel = services.Resolve<IHudMediator>().CardsPanel;
        var card = battle.Services.Resolve<IConfigCollection<CardConfig>>()["thick"];
        battle.Server.Run(() => cards.ServerInit([new CardDto(card, 1)], [], []));

        Offer();
        Assert.Equal("offered 1; has", Seen());
        Press("f1");
        Assert.Equal("has 1", Seen());
        Offer();
        Assert.Equal("other cards; offered 2; has 1", Seen());
        Press("f4");
        // The exchange uses up the panel for other cards. With thick as the only card in the pool,
        // the new offer is again thick at level 2.
        Assert.Equal("offered 2; has 1", Seen());
        Press("f1");
        Assert.Equal("has 2", Seen());

        void Offer()
        {
            battle.Server.Run(cards.PopulateSelectableCards);
            battle.Run(0.3);
        }

        // The key stays down for 0.1 s so that the client's input notices it, and is released so
        // that the same key can be pressed again. The last 0.3 s let the server's answer reach the
        // screen.
        void Press(string key)
        {
            client.Run(() => client.World.Input.Write($"<Keyboard>/{key}", true));
            battle.Run(0.1);
            client.Run(() => client.World.Input.Write($"<Keyboard>/{key}", false));
            battle.Run(0.3);
        }

        // Each card with its level.
        string Seen() =>
            (panel.RerollPanel.Active ? "other cards; " : "") + (panel.SelectableCardsView.SceneObject.Active ? $"offered {Stacks(panel.SelectableCardsView)}; " : "")
            + $"has {Stacks(panel.UsedBattleCards)}".TrimEnd();

        // Reads the level from the text on each card below the row. A row without cards gives an
        // empty string, which is why the caller trims the space after "has".
        static string Stacks(SceneComponent row) =>
            string.Join(' ', row.SceneObject.GetAllBelow<UIBattleCard>().Select(face => face.SceneObject.Find("Stack/Value")!.Get<Text>()!.Content));
    }

    [Fact]
    public void WhoComesBackToHisHeroGoesOnChoosing()
    {
        using var battle = new TestBattle(dedicated: true, content: Cards());
        var client = battle.Join();
        // This is the server's component; it is kept through the whole test, so its selection
        // order counts choices from before and after the player's absence.
        var cards = TestBattle.On(battle.Server, TestBattle.Hero(client))!.UnitNetworkCards;
        var card = battle.Services.Resolve<IConfigCollection<CardConfig>>()["thick"];
        battle.Server.Run(() => cards.ServerInit([new CardDto(card, 1)], [], []));
        battle.Server.Run(cards.PopulateSelectableCards);
        Choose();
        // The second offer is opened before the player leaves, and nothing opens it again after he
        // is back.
        battle.Server.Run(cards.PopulateSelectableCards);
        client.LeaveBattle();
        client.RunUntilScreen<UIMainScreen>();
        client.Join();
        client.RunUntil(() => client.IsPlaying);
        Assert.NotEmpty(client.World.Scenes.All<UISelectableCardView>());
        Choose();
        Assert.Equal(2, cards.LastCardSelectionOrder);

        void Choose()
        {
            battle.Run(0.3);
            // The hero is looked up at each call, because after the return the request has to go
            // through the hero of the newly joined battle.
            client.Run(() => TestBattle.Hero(client).UnitNetworkInput.SelectCard(0));
            battle.Run(0.3);
        }
    }

    /// <summary>The server has no offer any more when the second request arrives.</summary>
    [Fact]
    public void WhoTakesACardAndAsksForOthersAtOnceCanExchangeTheNextOffer()
    {
        using var battle = new TestBattle(dedicated: true, content: Cards());
        var client = battle.Join();
        var (cards, input) = (TestBattle.On(battle.Server, TestBattle.Hero(client))!.UnitNetworkCards, TestBattle.Hero(client).UnitNetworkInput);
        var configs = battle.Services.Resolve<IConfigCollection<CardConfig>>();
        // thick can be taken twice and once a single time, so after two selections there is still
        // a card left for the third offer.
        battle.Server.Run(() => cards.ServerInit([new CardDto(configs["thick"], 1), new CardDto(configs["once"], 1)], [], []));
        Offer();
        client.Run(() => input.SelectCard(0));
        Offer();
        client.Run(() => input.SelectCard(0));
        // The selection sent just before closes the second offer, so this request finds nothing to
        // exchange and must not use up the exchange of the third offer.
        client.Run(input.RerollCards);
        Offer();
        client.Run(input.RerollCards);
        battle.Run(0.3);
        // Two cards have been taken by now, so an exchange in the third offer is recorded under
        // order 3.
        Assert.Equal(3, cards.LastRerolledSelectionOrder);

        void Offer()
        {
            // The client's last selection needs this time to reach the server; with the old offer
            // still open, the next call would throw.
            battle.Run(0.3);
            battle.Server.Run(cards.PopulateSelectableCards);
            battle.Run(0.3);
        }
    }

    /// <summary>The offer and the other cards are still there.</summary>
    [Fact]
    public void ACardThatCannotBeTakenTwiceDoesNotEndTheChoice()
    {
        using var battle = new TestBattle(dedicated: true, content: Cards());
        var client = battle.Join();
        var cards = TestBattle.On(battle.Server, TestBattle.Hero(client))!.UnitNetworkCards;
        var configs = battle.Services.Resolve<IConfigCollection<CardConfig>>();
        var (once, thick) = (new CardDto(configs["once"], 1), new CardDto(configs["thick"], 1));
        // once is also in the third list, which makes it a card that cannot be taken again:
        // choosing it leaves the selection order at 0, and choosing thick raises it to 1.
        battle.Server.Run(() => cards.ServerInit([once, thick], [], [once]));
        battle.Server.Run(cards.PopulateSelectableCards);
        battle.Run(0.3);
        Choose("once");
        Assert.Equal(0, cards.LastCardSelectionOrder);
        Choose("thick");
        Assert.Equal(1, cards.LastCardSelectionOrder);

        void Choose(string id)
        {
            // A request names the card by its place in the offer, so the place is looked up
            // instead of relying on an order.
            var index = cards.SelectableCards.ToList().FindIndex(card => card.Config.Id == id);
            client.Run(() => TestBattle.Hero(client).UnitNetworkInput.SelectCard(index));
            battle.Run(0.3);
        }
    }

    /// <summary>
    /// From level 16 on, each robot level adds a card. Random effects are repeated often enough to have happened at
    /// least once.
    /// </summary>
    [Theory]
    [InlineData(16, "waits", "tougher")]
    [InlineData(18, "is shot", "patched healed")]
    [InlineData(19, "strikes", "sticky")]
    [InlineData(20, "dodges", "healed")]
    [InlineData(21, "strikes", "healed")]
    public void RobotsHaveWhatTheirCardSays(int level, string deed, string expected)
    {
        using var battle = new TestBattle(dedicated: true);
        var hero = TestBattle.On(battle.Server, TestBattle.Hero(battle.Join()))!;
        var damage = battle.Services.Resolve<IDamageService>();
        // The level 15 inspector is one level below the first card and serves as the measure for
        // health.
        var (plain, robot) = (SpawnInspector(battle, 15), SpawnInspector(battle, level));
        var state = robot.UnitNetworkState;
        battle.Run(0.5);
        // A card that raises the maximum must not leave the robot short of full health when it
        // appears.
        Assert.Equal(state.MaxHealth, state.Health);
        var health = state.MaxHealth / 2;
        // Half health leaves room for healing to show.
        battle.Server.Run(() => state.Health = health);
        for (var i = 0; i < 150; i++)
        {
            battle.Server.Run(Do);
            // Time passes in every tenth round, 15 times 0.5 s in all, so that effects and actions
            // that need time can do their work.
            if (i % 10 == 0)
                battle.Run(0.5);
        }

        // In addition, each level adds 8 % of health.
        var isTougher = state.MaxHealth / (1 + 0.08f * level) > plain.UnitNetworkState.MaxHealth / (1 + 0.08f * 15) * 1.01f;
        // An effect may sit on the one who strikes or the one who is struck, so both are searched.
        // The list grows in a fixed order, effects, then tougher, then healed, and the expected
        // strings follow it; an entry too many fails the test as well.
        var seen = new[] { hero, robot }.SelectMany(unit => unit.UnitNetworkEffects.States).Select(effect => effect.Config!.Id).Intersect(["patched", "sticky"]).ToList();
        // The growth by level is divided out first, by 2.28 for level 16 and 2.2 for level 15.
        // Only a lead of more than 1 % counts, so rounding does not make a robot tougher.
        if (isTougher)
            seen.Add("tougher");
        // Hits can only lower the robot's health, so anything above the half it was set to comes
        // from healing.
        if (state.Health > health)
            seen.Add("healed");
        Assert.Equal(expected, string.Join(' ', seen));

        void Do()
        {
            // Refilled in each round, so that the robot's many strikes do not wear the hero down.
            hero.UnitNetworkState.Health = hero.UnitNetworkState.MaxHealth;
            if (deed == "is shot")
                damage.TakeDamage(new DamageSourceDTO(0.01f, DamageType.Range, 1), hero, robot, robot.FocusPoint);
            if (deed == "strikes")
                damage.TakeDamage(new DamageSourceDTO(0.01f, DamageType.Melee, 1), robot, hero, hero.FocusPoint);
            // A dodge must not be refused for lack of stamina.
            state.Stamina = state.MaxStamina;
            if (deed == "dodges")
                robot.TryExecuteUnitAction(UnitActionTypes.Dodge, 0f);
        }
    }

    /// <summary>Its hit may land after it has fallen and has been counted by its wave.</summary>
    [Fact]
    public void NoCardWakesTheDead()
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        // Level 21 is the one whose strikes heal the robot, as the rows of the test above show.
        var robot = SpawnInspector(battle, 21);
        battle.Server.Run(() =>
        {
            var damage = battle.Services.Resolve<IDamageService>();
            damage.KillInstantly(hero, robot);
            // Both calls are in one server run, with the attacker first and the victim second, so
            // the strike lands when the robot's health is already 0.
            damage.TakeDamage(new DamageSourceDTO(0.01f, DamageType.Melee, 1), robot, hero, hero.FocusPoint);
        });
        Assert.Equal(0, robot.UnitNetworkState.Health);
    }

    /// <summary>For the levels that the robots of the missions have.</summary>
    [Fact]
    public void PlayersMeetEveryCard()
    {
        var robots = GameContent.All.LoadNow<UnitUpgradeConfig>("configs/levels/robots");
        // Goes from each wave config to its enemy pattern, the levels reached there and the cards
        // of those levels. Ids are compared with file names below, so a card's file has to be
        // named after its id.
        var met = GameContent.All.Addresses.Where(address => address.StartsWith("configs/waves/", StringComparison.Ordinal))
            .SelectMany(address => Levels(GameContent.All.LoadNow<SurvivalModeConfig>(address).EnemyProgressionConfig!))
            .SelectMany(level => robots.GetLevelData(level)!.Cards.Select(card => card.Config.Id));
        Assert.Empty(GameContent.All.Addresses.Where(address => address.StartsWith("configs/cards/", StringComparison.Ordinal)).Select(Path.GetFileName).Except(met));

        // Levels add up from block to block, and only actions of type All count: blocks of 2 and 3
        // levels give 2 and 5. Cards of the levels jumped over are not counted as met.
        static IEnumerable<int> Levels(BotProgressionPatternConfig pattern)
        {
            var level = 0;
            foreach (var block in pattern.Blocks)
                yield return level += block.Actions.Where(action => action.LevelUpType == LevelUpType.All).Sum(action => action.LevelsCount);
        }
    }

    private static UnitNetwork SpawnInspector(TestBattle battle, int level)
    {
        // The lambda sets this before Run returns, so the caller gets a spawned robot.
        UnitNetwork unit = null!;
        battle.Server.Run(() => unit = battle.Services.Resolve<IBotSpawnFacade>().SpawnEnemyBot(
            battle.Services.Resolve<IConfigCollection<UnitConfig>>()["inspector"], new(0, 0, 9), new StaticPositionProvider(Vector3.Zero), level));
        return unit;
    }

    /// <summary>
    /// once has one level with 100 health. thick is stackable and has two, with 100 and 300 health;
    /// these are the full values of each level and not steps, and the numbers expected in the tests
    /// rest on them.
    /// </summary>
    private static Content Cards() => GameContent.OpenAtOnce(new ContentTexts
    {
        ["configs/units/carrier.json"] = """
            { "type": "UnitConfig", "id": "carrier", "view": "battle/units/picker", "viewConfig": "battle/bodies/robot", "unitAIConfig": "configs/ai/herd",
              "unitActionRoster": "configs/actions/light-robots", "health": 1000 }
            """,
        ["configs/cards/once.json"] = """
            { "type": "CardConfig", "id": "once", "stacks": [
              { "effects": [{ "actionPerLevel": [{ "type": "PropertyModificationCardEffectAction", "modification": ["Add", "Health", 100, "Units"] }] }] }] }
            """,
        ["configs/cards/thick.json"] = """
            { "type": "CardConfig", "id": "thick", "isStackable": true, "stacks": [
              { "effects": [{ "actionPerLevel": [{ "type": "PropertyModificationCardEffectAction", "modification": ["Add", "Health", 100, "Units"] }] }] },
              { "effects": [{ "actionPerLevel": [{ "type": "PropertyModificationCardEffectAction", "modification": ["Add", "Health", 300, "Units"] }] }] }] }
            """,
    });
}
