/*
 * Wins a shortened mission with a simple bot that writes mouse and keyboard input, then follows
 * the result back to the menu. The profile lives in memory and is shared with a second TestPlayer,
 * which shows what has been saved by then.
 */
namespace Vortane.Tests;

public sealed class FirstWinTests
{
    /// <summary>The test only does three things: it turns to the nearest robot, steps aside and casts.</summary>
    [Fact]
    public void WhoOnlyTurnsWalksAndCastsWinsThreeWavesAndComesBackToTheMenu()
    {
        var profile = ProfileFile.InMemory();
        using var game = new TestGame(settings: new WorldSettings { Content = ShortMission.Open("rust-harbour") }, profile: profile);
        game.RunUntilScreen<UIPolicyScreen>();
        game.Press("Accept");
        game.RunUntilScreen<UIMainScreen>();
        game.Press("Play");
        game.RunUntil(() => game.IsPlaying);
        var hero = TestBattle.Hero(game);
        var state = ((BattleState)game.State!).BattleContainer.Resolve<SurvivalModeState>();
        // A round takes 1 + 3 + 2 = 6 ticks, so the limit of 2000 rounds ends a battle that can't
        // be won after 12,000 ticks.
        for (var i = 0; state.Status < BattleModeStatus.Completed && i < 2000; i++)
        {
            var robots = game.World.Scenes.All<UnitNetwork>().Where(unit => unit.UnitType == BattleUnitType.Bot && !unit.IsDestroyedOrDead);
            // With no robot alive DefaultIfEmpty yields a zero vector, which below means no turn
            // and no step.
            var way = robots.Select(robot => robot.Position - hero.Position).DefaultIfEmpty().MinBy(way => way.Length());
            var turn = way == Vector3.Zero ? 0 : Angles.Signed(Vector3.Transform(Vector3.UnitZ, hero.Transform.Rotation), way, Vector3.UnitY);
            Write("<Mouse>/delta", new Vector2(turn * 1.5f, 0));
            game.RunTicks(1);
            // The delta is cleared after one tick, or the hero would keep turning.
            Write("<Mouse>/delta", Vector2.Zero);
            Write("<Keyboard>/a", way == Vector3.Zero ? Vector2.Zero : Vector2.One);
            // Goes through the keys 1, 2, 3 in turn: i = 0 presses 1, i = 2 presses 3, i = 3
            // presses 1 again. The release below lets the next press count as a new one.
            Write($"<Keyboard>/{i % 3 + 1}", Vector2.One);
            game.RunTicks(3);
            Write($"<Keyboard>/{i % 3 + 1}", Vector2.Zero);
            game.RunTicks(2);
        }

        // The wave index starts at zero, so 2 is the third wave.
        Assert.Equal((BattleModeResult.Win, 2), (state.Result, state.Wave.Index));
        // The battle counts as won even if the program is killed while the player reads the result.
        using (var next = new TestPlayer(profile))
            Assert.Equal(1, next.Get<CampaignService>().GetProgress().CurrentMission.Index);
        game.RunUntil(() => game.World.Scenes.All<UIWinPanelMediator>().Count > 0);
        // The battle's music ends beneath the fanfare.
        game.RunUntil(() => game.World.Container.Resolve<AudioService>().Music.Get<SoundSource>()!.Clip!.Name == "menu");
        game.Press("Exit");
        game.RunUntilScreen<UIMainScreen>();

        void Write(string control, Vector2 value) => game.Run(() => game.World.Input.Write(control, value));
    }
}
