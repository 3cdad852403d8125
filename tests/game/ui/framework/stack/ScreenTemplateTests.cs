using System.Reflection;

namespace Vortane.Tests;

public sealed class ScreenTemplateTests
{
    private static IEnumerable<Type> Screens => typeof(UIScreen).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(UIScreen)) && !type.IsAbstract);

    [Fact]
    public void EveryScreenFindsItsTemplate()
    {
        var problems = new List<string>();
        foreach (var screen in Screens)
        {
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

    [Fact]
    public void EveryScreenOpensOverTheMenu()
    {
        using var game = TestGame.InMenu();
        foreach (var screen in Screens)
        {
            game.Run(() => ((Task)typeof(IUIService).GetMethod(nameof(IUIService.ShowAsync))!.MakeGenericMethod(screen).Invoke(game.World.Container.Resolve<IUIService>(), [])!).Forget());
            game.RunUntil(() => game.Screen?.GetType() == screen, screen.Name);
            game.RunTicks(20);
        }
    }
}
