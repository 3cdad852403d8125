/*
 * Follows cards from the offer on the server, through the choice, to their effect on health and
 * their display on the client. Every test opens the small content of `Cards`, calls `ServerInit`
 * on the server's copy of a unit and only then `PopulateSelectableCards`. A choice is made
 * directly on the server, by a key, or through the client's input, and the last two need some time
 * to cross the network. An offer must be taken before the next one can be made.
 */
namespace Vortane.Tests.Battle;

public sealed class CardTests
{
    /// <summary>An offer is exchanged, taken from, and a card taken again does more; a client sees the same.</summary>
    [Fact]
    public void ACardIsOfferedTakenAndRises()
    {
        using var battle = new TestBattle(dedicated: true, content: Cards());
        var client = battle.Join();
        var robot = battle.Spawn("carrier", new(0, 0, 6));
        var card = battle.Services.Resolve<IConfigCollection<CardConfig>>()["thick"];
        var cards = robot.UnitNetworkCards;
        var events = new List<string>();
        // The controller is what turns taken cards into changed properties, so it must exist
        // before the first choice. It is disposed explicitly further down and once more at the end
        // of the scope, so `Dispose` has to bear a second call.
        using var controller = Make(() => battle.Services.Resolve<UnitCardsControllerFactory>().Create(robot));
        battle.Server.Run(() => cards.ServerInit([new CardDto(card, 1)], [], []));
        battle.RunUntil(() => TestBattle.On(client, robot) is { UnitNetworkState.IsInitialized: true });
        var seen = TestBattle.On(client, robot)!.UnitNetworkCards;
        seen.CardUsingStarted += used => events.Add($"+{used.StackLevel}");
        seen.CardUsingStopped += used => events.Add($"-{used.StackLevel}");
        // Health before any card; all later values are measured against it.
        var health = robot.UnitNetworkState.PropertiesProvider!.Health;

        battle.Server.Run(cards.PopulateSelectableCards);
        // A second offer while one is still open is refused with an exception.
        Assert.Throws<InvalidOperationException>(() => battle.Server.Run(cards.PopulateSelectableCards));
        Assert.False(cards.CanRerollSelectableCards);
        battle.Server.Run(() => cards.SelectCard(0));
        Assert.Equal(health + 100, robot.UnitNetworkState.PropertiesProvider!.Health);
        battle.Server.Run(cards.PopulateSelectableCards);
        Assert.True(cards.CanRerollSelectableCards);
        battle.Server.Run(cards.RerollSelectableCards);
        Assert.False(cards.CanRerollSelectableCards);
        battle.Server.Run(() => cards.SelectCard(0));
        // The second stack replaces the first instead of adding to it: 300 above the start, not
        // 100 + 300 = 400.
        Assert.Equal(health + 300, robot.UnitNetworkState.PropertiesProvider!.Health);
        // It has reached its last stack, so nobody is offered it any more.
        battle.Server.Run(cards.PopulateSelectableCards);
        Assert.False(cards.HasSelectableCards);
        battle.Run(0.3);
        // The first stack is stopped before the second starts. The client's handlers note both,
        // which shows that it sees the same replacement as the server.
        Assert.Equal("+1 -1 +2", string.Join(' ', events));
        // Disposing the controller takes the cards' effects back.
        battle.Server.Run(controller.Dispose);
        Assert.Equal(health, robot.UnitNetworkState.PropertiesProvider!.Health);

        // The factory has to be called inside the server's run, which returns nothing, so the
        // result is carried out through a variable.
        UnitCardsController Make(Func<UnitCardsController> create)
        {
            UnitCardsController made = null!;
            battle.Server.Run(() => made = create());
            return made;
        }
    }

    /// <summary>What the player is offered stands on his screen, and a key takes it.</summary>
    [Fact]
    public void ThePlayerTakesACardWithItsKey()
    {
        using var battle = new TestBattle(dedicated: true, content: Cards());
        var client = battle.Join();
        var hero = TestBattle.Hero(client);
        // The hero is looked up on the client and then matched to the server's copy, because
        // offers are made there, while the panel belongs to the client's own container.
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
        // This key swaps the offer. With only one card in the content the same one comes back, so
        // the visible difference is that other cards can no longer be asked for.
        Press("f4");
        Assert.Equal("offered 2; has 1", Seen());
        Press("f1");
        Assert.Equal("has 2", Seen());

        void Offer()
        {
            battle.Server.Run(cards.PopulateSelectableCards);
            battle.Run(0.3);
        }

        // The key is held for 0.1 s, so that the client's frames notice it, and after its release
        // 0.3 s pass for the choice to reach the server and the result to return.
        void Press(string key)
        {
            client.Run(() => client.World.Input.Write($"<Keyboard>/{key}", true));
            battle.Run(0.1);
            client.Run(() => client.World.Input.Write($"<Keyboard>/{key}", false));
            battle.Run(0.3);
        }

        // Each card by its stack.
        string Seen() =>
            (panel.RerollPanel.Active ? "other cards; " : "") + (panel.SelectableCardsView.SceneObject.Active ? $"offered {Stacks(panel.SelectableCardsView)}; " : "")
            + $"has {Stacks(panel.UsedBattleCards)}".TrimEnd();

        static string Stacks(SceneComponent row) =>
            string.Join(' ', row.SceneObject.GetAllBelow<UIBattleCard>().Select(face => face.SceneObject.Find("Stack/Value")!.Get<Text>()!.Content));
    }

    /// <summary>
    /// The server's `cards` are fetched once and used across the player's absence, so the count of
    /// 2 at the end shows that the same hero was kept and that both choices reached it.
    /// </summary>
    [Fact]
    public void WhoComesBackToHisHeroGoesOnChoosing()
    {
        using var battle = new TestBattle(dedicated: true, content: Cards());
        var client = battle.Join();
        var cards = TestBattle.On(battle.Server, TestBattle.Hero(client))!.UnitNetworkCards;
        var card = battle.Services.Resolve<IConfigCollection<CardConfig>>()["thick"];
        battle.Server.Run(() => cards.ServerInit([new CardDto(card, 1)], [], []));
        Choose();
        client.LeaveBattle();
        client.RunUntilScreen<UIMainScreen>();
        client.Join();
        client.RunUntil(() => client.IsPlaying);
        Choose();
        Assert.Equal(2, cards.LastCardSelectionOrder);

        // The client's hero is looked up anew on each call, since leaving and joining again gives
        // the client another copy.
        void Choose()
        {
            battle.Server.Run(cards.PopulateSelectableCards);
            battle.Run(0.3);
            client.Run(() => TestBattle.Hero(client).UnitNetworkInput.SelectCard(0));
            battle.Run(0.3);
        }
    }

    /// <summary>The offer still stands, and the other cards with it.</summary>
    [Fact]
    public void ACardThatCannotBeTakenTwiceDoesNotEndTheChoice()
    {
        using var battle = new TestBattle(dedicated: true, content: Cards());
        var client = battle.Join();
        var cards = TestBattle.On(battle.Server, TestBattle.Hero(client))!.UnitNetworkCards;
        var configs = battle.Services.Resolve<IConfigCollection<CardConfig>>();
        var (once, thick) = (new CardDto(configs["once"], 1), new CardDto(configs["thick"], 1));
        // `once` is handed over both as a card to offer and in the third list, and it has a single
        // stack. Choosing it must change nothing: the selection order stays 0, and `thick` can
        // still be taken from the very same offer, which raises it to 1.
        battle.Server.Run(() => cards.ServerInit([once, thick], [], [once]));
        battle.Server.Run(cards.PopulateSelectableCards);
        battle.Run(0.3);
        Choose("once");
        Assert.Equal(0, cards.LastCardSelectionOrder);
        Choose("thick");
        Assert.Equal(1, cards.LastCardSelectionOrder);

        void Choose(string id)
        {
            // The position is looked up in the server's offer and sent from the client, so both
            // must hold the cards in the same order.
            var index = cards.SelectableCards.ToList().FindIndex(card => card.Config.Id == id);
            client.Run(() => TestBattle.Hero(client).UnitNetworkInput.SelectCard(index));
            battle.Run(0.3);
        }
    }

    /// <summary>
    /// `thick` has two stacks, worth 100 and 300 health, so after two choices there is nothing left
    /// of it to offer. `once` has one stack and isn't marked as stackable. The tests rely on these
    /// numbers and ids.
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
