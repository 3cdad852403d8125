/*
 * Checks that progress bars appear, count down and vanish together with what they stand for:
 * stuns, traps that hold a hero, and totems. Effects, traps and totems are created on the server,
 * time passes with battle.Run, and the bars are read in the game of the player concerned. Several
 * tests compare the host with a joined player, or one joined player with another, since each has a
 * bar of their own.
 */
namespace Vortane.Tests;

/// <summary>The progress bars of stuns and other waiting times, and of totems.</summary>
public sealed class ProgressBarTests
{
    [Fact]
    public void ALaterStunIsShownToItsOwnEnd()
    {
        using var battle = new TestBattle();
        battle.Run(1);
        var bar = battle.Server.World.Scenes.All<SpecialProgressBar>(inactive: true)[0];
        Stun();
        battle.Run(2);
        Assert.Equal((true, "1 sec"), Shown());
        // The first stun has about a second left here. If its end still counted, the bar would be
        // gone 1.5 seconds later instead of showing "2 sec".
        Stun();
        battle.Run(1.5);
        Assert.Equal((true, "2 sec"), Shown());
        battle.Run(2);
        Assert.False(Shown().IsShown);

        (bool IsShown, string Left) Shown() => (bar.SceneObject.Active, bar.GetBelow<Text>(inactive: true)!.Content);

        void Stun() => battle.Server.Run(() =>
        {
            var state = TestBattle.Hero(battle.Server).UnitNetworkState;
            // Going through None makes the second Stun a change of state too, even if the hero is
            // still stunned from the first.
            state.BehaviourState = BehaviourState.None;
            state.BehaviourState = BehaviourState.Stun;
        });
    }

    /// <summary>For a player on the host and for one who has joined.</summary>
    [Fact]
    public void AStunIsShownAsLongAsItsEffectLasts()
    {
        using var battle = new TestBattle();
        // The first game is the host's and the second a joined player's, which learns of the stun
        // over the network.
        TestGame[] games = [battle.Server, battle.Join()];
        battle.Run(1);
        StunHeroes(battle, games, "winded");
        battle.Run(0.5);
        Assert.All(games, game => Assert.Equal("2 sec", Bar(game).GetBelow<Text>()!.Content));
        battle.Run(1.7);
        Assert.All(games, game => Assert.False(Bar(game).SceneObject.Active));
    }

    /// <summary>The bar stays as long as the hero can't act, whichever stun ends first.</summary>
    [Theory]
    [InlineData("winded", "winded", 1, 2.5)]
    [InlineData("stunned-2", "stunned", 0.2, 1.6)]
    public void TwoStunsAreShownToTheLaterEnd(string first, string second, double between, double end)
    {
        using var battle = new TestBattle();
        TestGame[] games = [battle.Server, battle.Join()];
        battle.Run(1);
        StunHeroes(battle, games, first);
        battle.Run(between);
        StunHeroes(battle, games, second);
        // end is counted from the first stun. For 1 and 2.5 the checks fall at 1 + 1.3 = 2.3 and
        // at 2.7 seconds; for 0.2 and 1.6, at 1.4 and 1.8. The state and the bar are compared as a
        // pair, so neither may outlast the other.
        battle.Run(end - between - 0.2);
        Assert.All(games, game => Assert.Equal((BehaviourState.Stun, true), Seen(game)));
        battle.Run(0.4);
        Assert.All(games, game => Assert.Equal((BehaviourState.None, false), Seen(game)));

        static (BehaviourState State, bool IsShown) Seen(TestGame game) =>
            (TestBattle.Hero(game).CurrentBehaviourState, Bar(game).IsShowing);
    }

    /// <summary>Two seals can hold the same hero, and friends shoot off either of them first.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void WhoIsCaughtSeesHowLongTrapsHold(int firstToFall)
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var (caught, friend) = (battle.Join(), battle.Join());
        // hero is the server's own object for the caught player's hero. Traps are placed, and the
        // capture is read, on that side.
        var hero = TestBattle.On(battle.Server, TestBattle.Hero(caught))!;
        var template = (ITrap)battle.Services.Resolve<ITrapTemplateRoster>().Templates[0];
        for (var i = 0; i < 2; i++)
        {
            battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<ITrap>>().SendInstantiateForUnit(template, hero.Identity, hero.Position));
            battle.Run(0.5);
            // Checked after each trap: the second must not end the display of the first, and the
            // friend must see no bar at all.
            Assert.Equal((true, false), (IsShown(caught), IsShown(friend)));
        }

        // Either trap may fall first. The hero stays caught by the other one, so the bar has to
        // stay until that one ends as well.
        battle.Server.Run(() => battle.Services.Resolve<IReadOnlyObjectCollection<uint, ITrap>>().ElementAt(firstToFall).State.Health = 0);
        battle.Run(0.5);
        Assert.Equal((true, true), (hero.UnitNetworkState.IsCaptured, IsShown(caught)));
        battle.Run(4);
        Assert.False(IsShown(caught));

        static bool IsShown(TestGame game) => game.World.Scenes.All<TrapProgressBar>(inactive: true)[0].IsShowing;
    }

    /// <summary>Also while the panel is hidden: an item that isn't returned would be missing later.</summary>
    [Fact]
    public void TotemsGiveTheirBarsBack()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var host = battle.Spawn("dummy", new(0, 0, 4));
        var panel = battle.Server.World.Scenes.Single<TotemsPanel>();
        // The second round hides the panel while the totem still stands, so the totem ends with
        // its item inside a hidden panel.
        foreach (var isHidden in new[] { false, true })
        {
            var totem = PutUp();
            battle.Run(0.5);
            var item = Assert.Single(battle.Server.World.Scenes.All<TotemsPanelItem>());
            Assert.Equal(totem, item.Totem);
            // It loses health all the time, and the bar follows.
            Assert.Equal(totem.State.Health / totem.State.MaxHealth, item.GetBelow<Slider>()!.Value, 0.1f);
            battle.Server.Run(() => panel.SceneObject.Active = !isHidden);
            // Long enough for the totem to lose its health and go. The item must then be inactive
            // and no longer under the panel, which shows that it was given back.
            battle.Run(20);
            Assert.False(item.SceneObject.Active);
            Assert.NotEqual(panel.SceneObject, item.SceneObject.Parent);
            // The panel is shown again so that the next round starts like the first and its item
            // can be found among the active ones.
            battle.Server.Run(() => panel.SceneObject.Active = true);
        }

        ITotem PutUp()
        {
            battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<TotemConfig>>()
                .SendInstantiateForUnit(battle.Services.Resolve<IConfigCollection<TotemConfig>>()["signal-lamp"], host.Identity, new(6, 0, 6)));
            // Single also requires that the totem of the round before is gone.
            return battle.Services.Resolve<IReadOnlyObjectCollection<uint, ITotem>>().Single();
        }
    }

    /// <summary>
    /// The bar is hidden most of the time, so the search has to include inactive objects.
    /// </summary>
    private static SpecialProgressBar Bar(TestGame game) => game.World.Scenes.All<SpecialProgressBar>(inactive: true)[0];

    private static void StunHeroes(TestBattle battle, TestGame[] games, string id) => battle.Server.Run(() =>
    {
        var effect = battle.Services.Resolve<IConfigCollection<UnitEffectConfig>>()[id];
        // Each game has its own object for its hero. It is translated into the server's, because
        // the effect is added there and reaches the players from there.
        foreach (var hero in games.Select(game => TestBattle.On(battle.Server, TestBattle.Hero(game))!))
            hero.ServerAddUnitEffect(battle.Services.Resolve<UnitEffectStateFactory>().Create(effect, hero.Identity));
    });
}
