/*
 * Finds the screens by reflection and checks that each has a template and that its texts fit at
 * several window sizes. Both tests gather their problems in a list and fail once at the end, so
 * one run names them all. ProblemOf judges a single text and returns null when there is nothing to
 * report.
 */
using System.Reflection;

namespace Vortane.Tests;

public sealed class ScreenTemplateTests
{
    /// <summary>
    /// A new screen class is covered without being listed anywhere; abstract bases are left out
    /// because they are never shown themselves.
    /// </summary>
    private static IEnumerable<Type> Screens => typeof(UIScreen).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(UIScreen)) && !type.IsAbstract);

    [Fact]
    public void EveryScreenFindsItsTemplate()
    {
        var problems = new List<string>();
        foreach (var screen in Screens)
        {
            // Each check relies on the one before: a template is loaded only when it is named and
            // listed. The type on its root must match exactly, so a base class or a derived one is
            // a problem.
            var address = screen.GetCustomAttribute<UIScreenTemplateAttribute>()?.TemplateAddress;
            if (address is null)
                problems.Add($"{screen.Name} names no template.");
            else if (!GameContent.All.Addresses.Contains($"screens/{address}"))
                problems.Add($"{screen.Name} wants {address}, but there is no content/screens/{address}.json.");
            else if (GameContent.All.LoadNow<SceneObject>(address).Get<UIScreen>()?.GetType() != screen)
                problems.Add($"screens/{address}.json has no {screen.Name} on its root.");
        }

        Assert.True(problems.Count == 0, string.Join("\n", problems));
    }

    /// <summary>Even the longest texts must fit into their frames and the screen, and stay large enough to read.</summary>
    [Theory]
    [InlineData(1280, 720, "English")]
    [InlineData(1280, 720, "Deutsch")]
    [InlineData(2560, 1080, "Deutsch")]
    [InlineData(1024, 768, "Deutsch")]
    public void EveryScreenOpensOverTheMenuAndFitsIntoTheWindow(int width, int height, string language)
    {
        using var game = TestGame.InMenu(settings: new WorldSettings { Device = new TestDevice { Width = width, Height = height } });
        game.Run(() => game.World.Texts.Language = language);
        var problems = new List<string>();
        foreach (var screen in Screens)
        {
            // The screen type is known only at run time, so the generic ShowAsync is closed by
            // reflection. The task is not awaited; the next line runs the game until the screen is
            // there.
            game.Run(() => ((Task)typeof(IUIService).GetMethod(nameof(IUIService.ShowAsync))!.MakeGenericMethod(screen).Invoke(game.World.Container.Resolve<IUIService>(), [])!).Forget());
            game.RunUntil(() => game.Screen?.GetType() == screen, screen.Name);
            game.RunTicks(20);
            // Looks at the texts of all scenes, so what stands beside the screen is judged as
            // well, under this screen's name.
            problems.AddRange(game.World.Scenes.All<Text>().Select(text => ProblemOf(text, new Vector2(width, height))).Where(problem => problem is not null).Select(problem => $"{screen.Name}: {problem}"));
        }

        // Equal texts at the same path give equal messages, which are listed once.
        Assert.True(problems.Count == 0, string.Join("\n", problems.Distinct()));
    }

    private static string? ProblemOf(Text text, Vector2 screen)
    {
        var (size, corners) = (text.Rect.Size, text.Rect.Corners);
        // What a list hides can be scrolled to; objects in the scene have no window.
        if (text.Content.Length == 0 || text.SceneObject.GetAllAbove<RectMask>().Count > 0 || text.SceneObject.GetAllAbove<Canvas>().Exists(canvas => canvas.Mode == CanvasMode.World))
            return null;
        var what = $"{text.SceneObject.Path} '{text.Content}'";
        // One unit of tolerance on each side keeps rounding from being reported.
        if (corners.LowerLeft.X < -1 || corners.LowerLeft.Y < -1 || corners.UpperRight.X > screen.X + 1 || corners.UpperRight.Y > screen.Y + 1)
            return $"{what} leaves the screen";
        // A text that wraps can always become narrower by growing, so only its height is measured.
        if (text.Wraps)
            return text.PreferredHeight > size.Y + 1 ? $"{what} is higher than its place" : null;
        // The share of the wanted width that is there. A shrinking text may go down to 0.7: 140 of
        // 200 passes and 130 is reported. An overflowing one needs 0.99, so 196 of 200 is already
        // too little.
        var part = size.X / text.PreferredWidth;
        return text.Fit == TextFit.Shrink && part < 0.7f || text.Fit == TextFit.Overflow && part < 0.99f ? $"{what} has room for {part:P0} of its width" : null;
    }
}
