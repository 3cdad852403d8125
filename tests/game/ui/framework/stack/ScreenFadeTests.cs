/*
 * Starts a match from the menu and checks that Canvas/Content is gone 120 ticks later; finding it
 * first proves the name right.
 */
namespace Vortane.Core.UI.Tests;

public sealed class ScreenFadeTests
{
    [Fact]
    public void HiddenLoadingScreenFadesOverTheMenuAndIsInNobodysWay()
    {
        using var game = TestGame.InMenu();
        Assert.NotNull(game.World.Scenes.FindByName("Canvas/Content"));
        game.Press("Play");
        game.RunUntil(() => game.IsPlaying);
        game.RunTicks(120);
        Assert.Null(game.World.Scenes.FindByName("Canvas/Content"));
    }
}
