/*
 * Runs a unit preview inside a menu game: the template is copied onto a stage, units are shown by
 * hand through the controller, and then the game ticks to see which hero the preview settles on.
 */
namespace Vortane.Tests;

public sealed class PreviewTests
{
    [Fact]
    public void PreviewFollowsTheSelectedHeroAndKeepsTheFigureOfTheSame()
    {
        using var game = TestGame.InMenu();
        game.Run(() =>
        {
            var heroes = game.World.Container.Resolve<HeroService>();
            var stage = new SceneObject(game.World, "stage");
            var controller = game.World.Container.Copy(new Content([new ContentTexts
            {
                ["preview.json"] = """{ "components": [{ "type": "UnitPreviewController", "unitContainer": "#Turn" }, { "type": "HeroPreviewController" }], "children": [{ "name": "Turn" }] }""",
            }], typeof(HeroPreviewController).Assembly).LoadNow<SceneObject>("preview"), stage.Transform).Get<UnitPreviewController>()!;
            controller.ShowUnit(heroes.Configs["fenna"].Config);
            // The arm check below reads W as the cosine of half the angle, so a value under 0.99
            // means a turn of more than about 16 degrees.
            var figure = controller.GetBelow<UnitView>();
            // It is posed before the first picture of it.
            Assert.True(MathF.Abs(figure!.SceneObject.Find("Body/Hips/Torso/ArmLeft")!.Transform.LocalRotation.W) < 0.99f);
            controller.ShowUnit(heroes.Configs["fenna"].Config);
            Assert.Same(figure, controller.GetBelow<UnitView>());
            controller.ShowUnit(heroes.Configs["gesa"].Config);
            Assert.NotSame(figure, controller.GetAllBelow<UnitView>()[^1]);
        });
        game.RunTicks(30);
        // Gesa was the last one shown by hand, yet after 30 ticks the single controller's figure
        // is fenna again.
        Assert.Equal("fenna", Assert.Single(game.World.Scenes.All<UnitPreviewController>()).GetBelow<UnitView>()!.SceneObject.Name);
    }
}
