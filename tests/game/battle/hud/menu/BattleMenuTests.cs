/*
 * Checks that Escape opens the question in a battle, and that closing it returns the input and the
 * captured cursor to the hero. The menu's state, the input object and the cursor are compared
 * together, since they must change as one.
 */
namespace Vortane.Tests;

public sealed class BattleMenuTests
{
    [Fact]
    public void EscapeAsksAndGivesTheHeroBack()
    {
        using var battle = new TestBattle();
        var game = battle.Server;
        var (input, menu) = (game.World.Scenes.Single<PlayerInput>().SceneObject, game.World.Scenes.Single<UIBattleMenuMediator>());
        // Rounds 0 and 2 close the question with Escape, round 1 with the button. The next round's
        // first check proves that the closing worked.
        for (var i = 0; i < 3; i++)
        {
            Assert.Equal((false, true, true), (menu.IsAsking, input.Active, game.World.Input.CaptureCursor));
            PressEscape();
            Assert.Equal((true, false, false), (menu.IsAsking, input.Active, game.World.Input.CaptureCursor));
            if (i % 2 == 0)
                PressEscape();
            else
                game.Press("Cancel");
            battle.Run(0.1);
        }

        // The end of the battle closes the question and doesn't show the battle's interface again; behind the result, the hero can't walk.
        PressEscape();
        var mediator = game.World.Scenes.Single<UIBattleMediator>();
        game.Run(mediator.EnableFinishedGameplayMode);
        battle.Run(1);
        // Asking for normal play after the end must change nothing.
        game.Run(mediator.EnableGameplayMode);
        battle.Run(1);
        Assert.Equal((false, false, false), (menu.IsAsking, input.Active, game.World.Input.CaptureCursor));
        Assert.False(game.World.Scenes.All<HudMediator>(inactive: true).Single().SceneObject.Active);

        void PressEscape()
        {
            // Down and up each get their own time, so that every call is a separate press.
            foreach (var isDown in (bool[])[true, false])
            {
                game.Run(() => game.World.Input.Write("<Keyboard>/escape", isDown));
                battle.Run(0.05);
            }
        }
    }
}
