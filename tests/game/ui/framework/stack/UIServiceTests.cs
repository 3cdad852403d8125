/*
 * Checks the screen stack behind IUIService by playing short step strings against it and comparing
 * the events it raises, the screens left in the scene and the active screen. Two further tests
 * watch the touch catcher while screens load and the state that remains after a failed request.
 * Start gives each test its own world, and Letter turns a screen into the one character that the
 * notation uses.
 */
namespace Vortane.Tests;

public sealed class UIServiceTests
{
    /// <summary>
    /// L and P are screens: +L shows one, -L hides the upper one, !L hides all others, &lt; goes back, 0 hides all.
    /// Events are written in the same way; in the stack, inactive screens are in brackets.
    /// </summary>
    [Theory]
    [InlineData("+L +L", "+L +L", "L")]
    [InlineData("+L +P +L", "+L +P +L", "(L)(P)L")]
    [InlineData("+L +P +L -L", "+L +P +L -L", "(L)(P)")]
    [InlineData("+L +P -P", "+L +P -P", "(L)")]
    [InlineData("+L +P -P +L", "+L +P -P +L", "L")]
    [InlineData("+L +P <", "+L +P -P +L", "L")]
    [InlineData("+L <", "+L", "L")]
    [InlineData("+P +L +P +L !L", "+P +L +P +L -P -P", "(L)L")]
    [InlineData("+L +P 0", "+L +P -P -L", "")]
    [InlineData("-L", "", "")]
    public async Task ScreensAreAStack(string steps, string events, string stack)
    {
        using var world = Start(GameContent.All);
        using var entered = world.Enter();
        var ui = world.Container.Resolve<IUIService>();
        var heard = new List<string>();
        ui.ScreenShown += screen => heard.Add($"+{Letter(screen)}");
        ui.ScreenHidden += screen => heard.Add($"-{Letter(screen)}");
        foreach (var step in steps.Split(' '))
        {
            // Only the two show steps are awaited. A step without a case here does nothing, so a
            // typing mistake in the data shows up merely as missing events.
            switch (step)
            {
                case "+L": await ui.ShowAsync<UILoadingScreen>(); break;
                case "+P": await ui.ShowAsync<UIPolicyScreen>(); break;
                case "-L": ui.Hide<UILoadingScreen>(); break;
                case "-P": ui.Hide<UIPolicyScreen>(); break;
                case "!L": ui.HideAllExcept<UILoadingScreen>(); break;
                case "<": ui.ShowPrevious(); break;
                case "0": ui.HideAll(); break;
            }

            world.Tick(0.01f);
        }

        Assert.Equal(events, string.Join(' ', heard));
        // Hidden screens that are still in the stack count too, so inactive ones are included. A
        // screen is reused only when it is on top: "+L +P +L" leaves three screens, but "+L +P -P
        // +L" leaves one, because hiding P uncovers the first L.
        var screens = world.Scenes.All<UIScreen>(inactive: true);
        Assert.Equal(stack, string.Concat(screens.Select(screen => screen.IsWorking ? $"{Letter(screen)}" : $"({Letter(screen)})")));
        // The topmost screen is the active one even while it is hidden, as L is after "+L +P -P".
        // With an empty stack both sides are null.
        Assert.Same(screens.LastOrDefault(), ui.ActiveScreen);
    }

    [Fact]
    public async Task TouchesAreOffUntilTheLastScreenIsThere()
    {
        using var world = Start(GameContent.Open());
        var ui = world.Container.Resolve<IUIService>();
        var touches = world.Scenes.Single<PointerCatcher>();
        await world.Run(async () =>
        {
            // Both loads begin before anything is awaited, so the next line sees touches switched
            // off while they are under way.
            Task[] loads = [ui.ShowAsync<UIAuthScreen>(), ui.ShowAsync<UIAuthFailedScreen>()];
            Assert.False(touches.SwitchedOn);
            // The inner await yields the task that finished first, and the outer one rethrows its
            // failure if it had any.
            await await Task.WhenAny(loads);
            // Both loads may already have ended by now, so the expected value is computed: touches
            // are on only if no load is left.
            Assert.Equal(loads.All(load => load.IsCompleted), touches.SwitchedOn);
            await Task.WhenAll(loads);
            Assert.True(touches.SwitchedOn);
        });
    }

    [Fact]
    public async Task ScreenThatCantBeShownChangesNothing()
    {
        using var world = Start(GameContent.All);
        using var entered = world.Enter();
        var ui = world.Container.Resolve<IUIService>();
        var loading = await ui.ShowAsync<UILoadingScreen>();
        var failure = await Assert.ThrowsAsync<InvalidOperationException>(ui.ShowAsync<Homeless>);
        Assert.Equal("Screen Homeless has no UIScreenTemplateAttribute", failure.Message);
        Assert.True(world.Scenes.Single<PointerCatcher>().SwitchedOn && loading.IsWorking);
        Assert.Same(loading, ui.ActiveScreen);
    }

    /// <summary>The program's services and its permanent canvas, without a running game.</summary>
    private static World Start(Content content)
    {
        var world = new World(new WorldSettings { Content = content });
        world.Start(content.LoadNow<SceneAsset>("project"));
        return world;
    }

    /// <summary>
    /// The names begin with "UI", so index 2 is the first telling letter: UILoadingScreen gives L
    /// and UIPolicyScreen gives P.
    /// </summary>
    private static char Letter(object screen) => screen.GetType().Name[2];

    /// <summary>
    /// Lacks the template attribute on purpose, which makes ShowAsync fail.
    /// </summary>
    private sealed class Homeless : UIScreen;
}
