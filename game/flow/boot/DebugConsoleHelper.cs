namespace Vortane.Core.Utils;

public static class DebugConsoleHelper
{
    public const string SceneName = "LogConsole";

    /// <summary>Loads the developers' console in addition to other scenes; it stays for the whole run.</summary>
    public static async Task EnableConsoleAsync()
    {
        var world = World.Current;
        var scene = await world.Scenes.Load(SceneName, SceneLoad.Additive, setActive: false);
        foreach (var root in scene.Roots.ToArray())
            world.Scenes.KeepThroughLoads(root);
    }
}
