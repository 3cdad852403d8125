/*
 * Lists the names of all buttons except Accept before and after the policy screen is given its
 * documents, then presses Terms and expects the device to have browsed one page.
 */
namespace Vortane.Tests;

public sealed class UIPolicyScreenTests
{
    [Fact]
    public void OnlyDocumentsThatCanBeOpenedHaveAButtonToPress()
    {
        var device = new TestDevice();
        using var game = new TestGame(settings: new WorldSettings { Device = device });
        game.RunUntilScreen<UIPolicyScreen>();
        Assert.Empty(Documents());
        game.Run(() => ((UIPolicyScreen)game.Screen!).Show("https://localhost/terms", "").Forget());
        Assert.Equal(["Terms"], Documents());
        game.Press("Terms");
        Assert.Single(device.BrowsedPages);

        List<string> Documents() => [.. game.World.Scenes.All<Button>().Select(button => button.SceneObject.Name).Where(name => name != "Accept")];
    }
}
