/*
 * Plays the tutorial from the menu into a real battle and checks that its stages end, or its tip
 * shows, when they should. Each test first writes 0 to the preference that skips tutorials and
 * marks the earlier stages as completed, so that the stage in question comes next. Where robots
 * must fall, the test kills them in the hero's name and lets the game run on, round by round,
 * until the stage is done or 120 rounds are over.
 */
using Engine.Tests;

namespace Vortane.Tests;

public sealed class BattleLessonsTests
{
    /// <summary>There, the player's own machine can only guess which hit was the fatal one.</summary>
    [Fact]
    public void FirstRobotCountsOnSomebodyElsesServerToo()
    {
        using var net = new TestNet();
        // Server and player are separate games on one network, so the kill below happens on the
        // server while the lesson is read from the player's game.
        var server = TestGame.Server(net);
        var player = TestGame.InMenu(net);
        player.World.Saved.Set(TutorialLaunchParameters.SkipAllTutorialPrefsKey, 0);
        var lessons = player.World.Container.Resolve<TutorialService>();
        player.Run(() => lessons.SetStageCompleted("walk", saveToModel: true));
        player.Join();
        player.RunUntil(() => player.IsPlaying);

        // The player's hero object belongs to the client's world. Its net id leads to the server's
        // own object, which the server's damage service needs as the killer.
        var hero = server.World.Network.Server.Objects[player.World.Network.Client.Player!.NetId]!.Get<UnitNetwork>()!;
        for (var seconds = 0; seconds < 120 && !lessons.IsStageCompleted("first-robot"); seconds++)
        {
            server.Run(() =>
            {
                // Looked up anew each round, because robots may appear after the first kills.
                foreach (var robot in server.World.Scenes.All<UnitNetwork>().Where(unit => unit.UnitType == BattleUnitType.Bot && !unit.IsDestroyedOrDead))
                    server.World.Scenes.Single<ServiceRoster>().DamageService.KillInstantly(hero, robot);
            });
            net.RunTicks(60);
        }

        Assert.True(lessons.IsStageCompleted("first-robot"));
    }

    /// <summary>The lessons of the menu still wait for something to wear, and end shortly after the battle has begun.</summary>
    [Fact]
    public void FirstTipStaysForWhoComesFromTheMenuAfterADefeat()
    {
        using var game = TestGame.InMenu();
        game.World.Saved.Set(TutorialLaunchParameters.SkipAllTutorialPrefsKey, 0);
        game.Run(() =>
        {
            foreach (var stage in (string[])["reward", "case"])
                game.World.Container.Resolve<TutorialService>().SetStageCompleted(stage, saveToModel: true);
            // The menu is entered again once the stages are set. The task is not awaited, so the
            // next step waits for the screen instead.
            game.States.EnterMenuAsync().Forget();
        });
        game.RunUntilScreen<UIMainScreen>();
        game.Press("Play");
        game.RunUntil(() => game.IsPlaying);
        var tip = game.World.Container.Resolve<UITutorialPanel>().ArrowTipWidget;
        game.RunUntil(() => tip.SceneObject.Active);
        // Checked at the first moment the tip is active, when a fade that is still visible would
        // be covered by it.
        Assert.False(UIScreenFade.IsAnyVisible(game.World), "The tip covers the loading screen.");
        game.RunTicks(60);
        Assert.Equal(1, tip.Get<CanvasGroup>()!.Alpha);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void WhoPressesNoAbilityIsStillShownTheUltimate(bool dodges)
    {
        using var game = TestGame.InMenu();
        game.World.Saved.Set(TutorialLaunchParameters.SkipAllTutorialPrefsKey, 0);
        var lessons = game.World.Container.Resolve<TutorialService>();
        game.Run(() =>
        {
            foreach (var stage in (string[])["walk", "first-robot"])
                lessons.SetStageCompleted(stage, saveToModel: true);
        });
        game.Press("Play");
        game.RunUntil(() => game.IsPlaying);

        var hero = TestBattle.Hero(game);
        // Both Dodge calls run 30 ticks, so a round takes 60 ticks whether the key is pressed or
        // not. In the row without dodging both write zero, and the stage has to complete all the
        // same.
        for (var seconds = 0; seconds < 120 && !lessons.IsStageCompleted("ultimate"); seconds++)
        {
            game.Run(() =>
            {
                foreach (var robot in game.World.Scenes.All<UnitNetwork>().Where(unit => unit.UnitType == BattleUnitType.Bot && !unit.IsDestroyedOrDead))
                    game.World.Scenes.Single<ServiceRoster>().DamageService.KillInstantly(hero, robot);
            });
            Dodge(dodges ? Vector2.One : Vector2.Zero);
            Dodge(Vector2.Zero);
        }

        Assert.True(lessons.IsStageCompleted("ultimate"));

        void Dodge(Vector2 value)
        {
            game.Run(() => game.World.Input.Write("<Keyboard>/space", value));
            game.RunTicks(30);
        }
    }
}
