using Vortane.Core.UI.Screens.Policy;

namespace Vortane.Tests;

public sealed class UIPolicyScreenTests
{
    [Fact]
    public void OnlyDocumentsThatCanBeOpenedHaveAButtonToPress()
    {
        var device = new TestDevice();
        using var game = new TestGame(settings: new WorldSettings { Device = device });
        game.RunUntilScreen<UIPolicyScreen>();
        game.Press("Terms");
        game.Run(() => ((UIPolicyScreen)game.Screen!).Show("https://localhost/terms", "").Forget());
        Assert.Equal([true, false], new[] { "Terms", "Privacy" }.Select(name => game.World.Scenes.All<Button>().Find(button => button.SceneObject.Name == name)!.Interactable));
        game.Press("Terms");
        Assert.Single(device.BrowsedPages);
    }
}
