/*
 * Checks where the tutorial's arrow tip puts its words in relation to the target it points at. For
 * each of four pivots the tip is shown twice, first with room around the target and then with the
 * target pushed towards the screen's edge, and finally it must have become fully visible.
 */
namespace Vortane.Tests;

public sealed class ArrowTipTests
{
    [Theory]
    [InlineData("from above", 0.5f, 1, 0, 1)]
    [InlineData("from below", 0.5f, 0, 0, -1)]
    [InlineData("from the right", 1, 0.5f, 1, 0)]
    [InlineData("from the left", 0, 0.5f, -1, 0)]
    public void TheWordsStandAwayFromWhatTheArrowTouches(string why, float pivotX, float pivotY, int toTheRight, int above)
    {
        using var game = TestGame.InMenu();
        game.Run(() =>
        {
            var panel = game.World.Container.Resolve<UITutorialPanel>();
            var target = ((UiRect)panel.Transform).AddRect("target", new Vector2(200, 80));
            // Lessons must appear while the game is paused, too.
            game.World.Clock.Scale = 0;
            panel.ArrowTipWidget.Show(target, "Press here", new Vector2(pivotX, pivotY));
            var words = (UiRect)panel.ArrowTipWidget.SceneObject.Find("Words")!.Transform;
            // Half the sum of two opposite corners is a rectangle's centre, so this is the way
            // from the target's centre to that of the words. Less than one unit along an axis
            // counts as no offset below.
            var way = (words.Corners.LowerLeft + words.Corners.UpperRight - target.Corners.LowerLeft - target.Corners.UpperRight) / 2;
            Assert.True((toTheRight, above) == (MathF.Abs(way.X) < 1 ? 0 : MathF.Sign(way.X), MathF.Abs(way.Y) < 1 ? 0 : MathF.Sign(way.Y)), $"{why}: {way}");
            Assert.False(words.ContainsRectCorners(target));

            // At the screen's edge there is no room for the words.
            target.Position += new Vector3(toTheRight, above, 0) * new Vector3(game.World.Canvases.ScreenSize / 2, 0);
            // The target has moved half a screen towards the side where the words stood, for
            // example up by half the height for "from above". The words must give way and stay
            // inside the panel.
            panel.ArrowTipWidget.Show(target, "Press here", new Vector2(pivotX, pivotY));
            Assert.True(((UiRect)panel.Transform).ContainsRectCorners(words), $"{why}, at the edge");
        });
        game.RunTicks(30);
        // The clock still stands at zero, so the tip can reach full opacity only if its appearance
        // doesn't depend on scaled time.
        Assert.Equal(1, game.World.Scenes.All<UIArrowTipTutorialWidget>()[0].Get<CanvasGroup>()!.Alpha);
    }
}
