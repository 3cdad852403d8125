using System.Numerics;

namespace Vortane.Tests;

public sealed class BattleLessonsTests
{
    [Fact]
    public void Debug()
    {
        using var game = new TestGame(withLessons: true);
        game.RunUntilScreen<UIPolicyScreen>();
        game.Press("Accept");
        game.RunUntil(() => game.IsPlaying);
        game.Run(() => game.World.Input.Write("<Keyboard>/w", true));
        var last = "";
        for (var i = 0; i < 40; i++)
        {
            game.RunTicks(30);
            var on = i % 2 == 0; game.Run(() => game.World.Input.Write("<Mouse>/delta", new Vector2(on ? 3 : -3, 0))); game.Run(() => game.World.Input.Write("<Keyboard>/w", on));
            var steps = game.World.Scenes.All<TutorialStep>(inactive: true).Where(s => s.State == TutorialStepState.Running).Select(s => s.SceneObject.Name);
            var units = game.World.Scenes.All<UnitNetwork>().Select(u => $"{u.UnitType}{u.View?.SceneObject.Active}");
            var cam = game.World.Cameras.Main!;
            var mark = game.World.Scenes.All<UnitNetwork>().Where(u => u.View is not null).Select(u => $"{u.Transform.Position} {u.View!.Transform.Position} {u.View.MessagesContainer.Position} {u.View.MessagesContainer.GetType().Name} vp {cam.ToViewport(u.View.Transform.Position)} {cam.ToViewport(u.View.MessagesContainer.Position)}");
            var line = string.Join(" ", steps) + " | " + string.Join(" ", units) + " | " + string.Join(" ", mark);
            if (line != last) Console.WriteLine($"{i} {line}");
            last = line;
        }
    }
}
