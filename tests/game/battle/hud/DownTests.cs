/*
 * Runs battles in which the server's own game has a hero too, and brings heroes down, up or out of
 * the battle. Fall and Place change the server's copy of a hero and then let time pass, so the
 * checks after them see the settled result. Tests about the offer of a revival first call
 * LoseAndComeBack, because the first fall brings none. What a player sees is judged by the
 * components that IsSeen finds in the server's game.
 */
namespace Vortane.Tests;

/// <summary>What players see and can do when their hero falls, and what they get for the battle.</summary>
public sealed class DownTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each case, so no test meets the battle of another.
    /// </summary>
    private readonly TestBattle _battle = new(content: IdleMission.Content);

    private TestGame Game => _battle.Server;

    /// <summary>
    /// Looked up at each use, because LoseAndComeBack starts another battle in the same game and a
    /// stored hero would belong to the old one.
    /// </summary>
    private UnitNetwork Hero => TestBattle.Hero(Game);

    private CurrencyService Currencies => Game.World.Container.Resolve<CurrencyService>();

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void AFriendIsWatchedAndHelpsUp()
    {
        var other = _battle.Join();
        // Join gives the client's game. The server's copy of its hero is needed here, since Fall
        // and Place act in the server's game.
        var friend = TestBattle.On(Game, TestBattle.Hero(other))!;
        var camera = Game.World.Scenes.Single<BattleCamera>();
        // Far enough away that helping doesn't begin before the test has looked at the camera.
        Place(friend, new Vector3(0, 0, 9));
        Fall(Hero);
        Assert.Equal((true, false, false), (IsSeen<UIReanimationMediator>(), IsSeen<HudMediator>(), Game.World.Input.CaptureCursor));

        var title = Game.World.Scenes.Single<UICameraSwitchMediator>().SceneObject.Find("Who/Word")!.Get<LocalText>()!;
        Assert.Equal("Down/Own", title.Term);
        Game.Press("Next");
        Assert.Equal("Down/Watching", title.Term);
        Assert.Equal(friend.View!.Transform, camera.Target);
        // At 1.2 units the friend is near enough to help. The camera goes back to the fallen hero,
        // and the choice of whom to watch disappears.
        Place(friend, Hero.Position + new Vector3(1.2f, 0, 0));
        Assert.Equal((Hero.View!.Transform, false), (camera.Target, IsSeen<UICameraSwitchMediator>()));
        _battle.RunUntil(() => !Hero.IsDestroyedOrDead);
        _battle.Run(1);
        Assert.Equal((false, true, true), (IsSeen<UIReanimationMediator>(), IsSeen<HudMediator>(), Game.World.Input.CaptureCursor));

        // With both heroes down nobody can help, so the battle ends for both players.
        Fall(friend);
        Fall(Hero);
        Assert.Equal(["Player", "Player"], other.World.Scenes.All<UIWinPlayerCard>().Select(card => card.Data.UserName));
        // The joined player's own card is the second one.
        Assert.True(other.World.Scenes.All<UIWinPlayerCard>()[1].Data.IsLocalPlayer);
        other.Press("Exit");
        other.RunUntilScreen<UIMainScreen>();
        // The other player's exit must not close the result for the server's player.
        Assert.True(IsSeen<UIWinPanelMediator>());

        // Players who join after the end see it, too.
        var late = _battle.Join();
        _battle.Run(1);
        Assert.NotEmpty(late.World.Scenes.All<UIWinPlayerCard>());
        late.Press("Exit");
        late.RunUntilScreen<UIMainScreen>();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoHasLeftIsNotWatched(bool robotComes)
    {
        var watcher = _battle.Join();
        // A bot spawned as a player's unit is watched like a hero, and it can be removed at will
        // to play someone who leaves.
        var (hero, friend) = (TestBattle.Hero(watcher), _battle.Spawn("imke", new(6, 0, 6), BattleUnitType.Player));
        _battle.Run(0.5);
        Fall(TestBattle.On(Game, hero)!);
        Game.Run(() => _battle.Services.Resolve<IBotSpawnFacade>().DestroyBot(friend));
        _battle.Run(0.5);
        // On clients, it gets the object of the hero who has left.
        if (robotComes)
            _battle.Spawn("picker", new(-9, 0, 12));
        _battle.Run(0.5);
        watcher.Press("Next");
        // Only the server's hero is left to watch, so the first press shows him and the second
        // returns to the player's own hero. A leftover entry for the friend, or one for the robot,
        // would come in between.
        Assert.Equal(TestBattle.On(watcher, Hero)!.View!.Transform, watcher.World.Scenes.Single<BattleCamera>().Target);
        watcher.Press("Next");
        Assert.Equal("Down/Own", watcher.World.Scenes.Single<UICameraSwitchMediator>().SceneObject.Find("Who/Word")!.Get<LocalText>()!.Term);
    }

    [Fact]
    public void AnotherHeroIsWatchedWhenOneLeaves()
    {
        var watcher = _battle.Join();
        var friend = _battle.Spawn("imke", new(6, 0, 6), BattleUnitType.Player);
        _battle.Run(0.5);
        Fall(TestBattle.On(Game, TestBattle.Hero(watcher))!);
        var (camera, view) = (watcher.World.Scenes.Single<BattleCamera>(), TestBattle.On(watcher, friend)!.View!.Transform);
        // Two others can be watched, the server's hero and the friend, in an order the test
        // doesn't rely on. Two presses therefore reach the friend at the latest.
        for (var i = 0; i < 2 && camera.Target != view; i++)
            watcher.Press("Next");
        Assert.Equal(view, camera.Target);
        Game.Run(() => _battle.Services.Resolve<IBotSpawnFacade>().DestroyBot(friend));
        _battle.Run(0.5);
        // The view that the camera followed went with the friend, so the camera must have taken
        // another target that still exists.
        Assert.True(camera.Target.Exists());
    }

    /// <summary>
    /// A new player gets no offer at the first fall. The next time the hero is revived; then the player wins and
    /// doubles the loot.
    /// </summary>
    [Theory]
    [InlineData("Gems")]
    [InlineData("Poster")]
    public void ABattleIsLostAndTheNextOneWon(string way)
    {
        // The player owns 50 gems before the choice. Paying with gems takes the configured price,
        // while the advertisement leaves all 50.
        var gems = 50 - (way == "Gems" ? GameContent.All.LoadNow<RevivePanelConfig>("configs/revive").Price.Count : 0);
        LoseAndComeBack();
        Fall(Hero);
        Assert.True(IsSeen<UIRevivePanelMediator>());
        // A player who has closed an advertisement too early can choose again.
        Game.Press("Poster");
        _battle.RunUntil(IsSeen<PosterPanel>);
        // Closing the advertisement early brings an error popup and no revival. Once that is
        // closed, the offer must still accept a choice.
        Game.Run(() => Game.World.Scenes.Single<PosterPanel>().GetAllBelow<Button>().Single(button => button.SceneObject.Name == "Close").Click());
        _battle.RunUntil(IsSeen<UIRewardedVideoErrorPopup>);
        Game.Run(Game.World.Scenes.Single<UIRewardedVideoErrorPopup>().Close);
        // Kept before the choice, so that its buttons can be clicked afterwards without looking
        // the panel up again.
        var offer = Game.World.Scenes.Single<UIRevivePanelMediator>().SceneObject;
        Game.Press(way);
        // After the choice nothing else can be chosen while the advertisement is shown.
        foreach (var button in offer.GetAllBelow<UIButton>())
            Game.Run(button.Clicked.Invoke);
        _battle.Run(5);
        // The exact count of gems also shows that the clicks on the other buttons neither paid nor
        // paid twice.
        Assert.Equal((false, true, gems), (Hero.IsDestroyedOrDead, IsSeen<HudMediator>(), Currencies.Get("HARD_CURRENCY").Count));

        // Gives the loot a known value: 20 coins, which doubled make the 40 expected on the card.
        Game.Run(() => _battle.Services.Resolve<LootItemCollection>().Add(new LootItemData("SOFT_CURRENCY", EntityKind.Currency, 20, EntityRarity.Common)));
        var won = new List<int>();
        // Collects the missions reported as completed. The final check wants exactly one entry, so
        // neither a missing nor a repeated event passes.
        Game.World.Container.Resolve<CampaignService>().MissionCompleted += mission => won.Add(mission.Index);
        // Enemies keep coming in waves, so they are killed again at each check until the result
        // appears.
        _battle.RunUntil(() =>
        {
            Game.Run(_battle.Services.Resolve<ServerKillService>().KillEnemies);
            return IsSeen<UIWinPanelMediator>();
        });
        // Read when the result is already visible, so the first 20 coins are included and doubling
        // may add only 20 more.
        var coins = Currencies.Get("SOFT_CURRENCY").Count;
        _battle.Run(1);
        Game.Press("Double");
        // A second click right after the first must not double again; the sum would then exceed
        // coins + 20.
        Game.World.Scenes.Single<DoubleRewardButton>().Get<Button>()!.Click();
        _battle.Run(5);
        Assert.Equal((coins + 20, false), (Currencies.Get("SOFT_CURRENCY").Count, IsSeen<DoubleRewardButton>()));
        Assert.Equal([40], Game.World.Scenes.All<UIGenericCard>().Select(card => ((RewardCardData)card.Data!).Count));
        Game.Press("Exit");
        Game.RunUntilScreen<UIMainScreen>();
        Assert.Equal([0], won);
    }

    /// <summary>The last robots have fallen as well, and the end of a wave revives all heroes.</summary>
    [Fact]
    public void WhoGetsUpWhileHeIsAskedPlaysOn()
    {
        // Uses up the first fall, which brings no offer.
        LoseAndComeBack();
        var state = _battle.Services.Resolve<SurvivalModeState>();
        // Stops as soon as the wave is destroyed, so that the hero falls before the revival at the
        // wave's end.
        _battle.RunUntil(() =>
        {
            Game.Run(_battle.Services.Resolve<ServerKillService>().KillEnemies);
            return state.Wave.Status == SurvivalWaveStatus.Destroyed;
        });
        Fall(Hero);
        Assert.True(IsSeen<UIRevivePanelMediator>());
        _battle.RunUntil(() => !Hero.IsDestroyedOrDead);
        _battle.Run(10);
        // The open question must disappear without ending the battle: ten seconds after the
        // revival the mode is still running.
        Assert.Equal((false, true, BattleModeStatus.Running), (IsSeen<UIRevivePanelMediator>(), IsSeen<HudMediator>(), state.Status));

        // The offer is made once in a battle.
        Fall(Hero);
        Assert.Equal((false, BattleModeStatus.Completed), (IsSeen<UIRevivePanelMediator>(), state.Status));
    }

    /// <summary>
    /// A friend who can help is back, so the offer disappears, as does the note about an advertisement that was closed
    /// too early.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AFriendWhoComesNowIsTheAnswer(bool hasMissedPoster)
    {
        LoseAndComeBack();
        Fall(Hero);
        Assert.True(IsSeen<UIRevivePanelMediator>());
        // In this case the error popup lies over the offer when the friend arrives, and both must
        // go.
        if (hasMissedPoster)
        {
            Game.Press("Poster");
            Game.RunUntil(IsSeen<PosterPanel>);
            Game.Run(() => Game.World.Scenes.Single<PosterPanel>().GetAllBelow<Button>().Single(button => button.SceneObject.Name == "Close").Click());
            Game.RunUntil(IsSeen<UIRewardedVideoErrorPopup>);
        }

        _battle.Join();
        _battle.Run(1);
        // The hero stays down, but now waits for the friend's help instead of being asked to pay.
        Assert.Equal((false, true), (IsSeen<UIRevivePanelMediator>(), IsSeen<UIReanimationMediator>()));
        Assert.False(IsSeen<UIRewardedVideoErrorPopup>());
    }

    /// <summary>
    /// Asks only about the server's game; for a joined player the tests search that player's world.
    /// </summary>
    private bool IsSeen<T>() where T : SceneComponent => Game.World.Scenes.All<T>().Count > 0;

    /// <summary>
    /// Loses one battle and hosts the next in the same game, so the player is no longer new. It
    /// returns three seconds into the new battle, with the hero standing.
    /// </summary>
    private void LoseAndComeBack()
    {
        Fall(Hero);
        _battle.RunUntil(IsSeen<UIWinPanelMediator>);
        // A lost battle shows the same panel as a won one, so the count of waves tells that
        // nothing was passed.
        Assert.Equal("Waves passed: 0", Game.World.Scenes.All<Text>().Single(text => text.SceneObject is { Name: "Count", Parent.Name: "Waves" }).Content);
        Game.Press("Exit");
        Game.RunUntilScreen<UIMainScreen>();
        Game.Host();
        Game.RunUntil(() => Game.IsPlaying);
        _battle.Run(3);
    }

    /// <summary>
    /// Brings a hero down on the server and runs 1.5 seconds in all. After the first second neither
    /// the result nor the offer may be visible, and after the rest callers can expect them. It must
    /// not be called while one of these panels is open.
    /// </summary>
    private void Fall(UnitNetwork hero)
    {
        Game.Run(() => hero.UnitNetworkState.Health = 0);
        // Until the hero lies on the ground, nothing covers it.
        _battle.Run(1);
        Assert.False(IsSeen<UIWinPanelMediator>() || IsSeen<UIRevivePanelMediator>());
        _battle.Run(0.5);
    }

    /// <summary>
    /// Moves the hero on the server, then gives cameras, helpers and clients a second to react.
    /// </summary>
    private void Place(UnitNetwork hero, Vector3 place)
    {
        Game.Run(() => hero.Transform.Position = place);
        _battle.Run(1);
    }
}
