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

    /// <summary>Signing in usually takes a single frame.</summary>
    [Theory]
    [InlineData("nobody has noticed it, so it must not flash up now", 1, false)]
    [InlineData("somebody may be reading it", 30, true)]
    public void HiddenScreenFadesOnlyIfItWasNoticed(string why, int ticks, bool fades)
    {
        using var game = TestGame.InMenu();
        game.RunTicks(120);
        var ui = game.World.Container.Resolve<IUIService>();
        game.Run(() => ui.ShowAsync<UIAuthInProgressScreen>().Forget());
        game.RunTicks(ticks);
        game.Run(() =>
        {
            ui.Hide<UIAuthInProgressScreen>();
            ui.ShowAsync<UIMainScreen>().Forget();
        });
        game.RunTicks(1);
        Assert.True(game.World.Scenes.FindByName("Canvas/Content") is not null == fades, why);
    }
}
