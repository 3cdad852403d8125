using Engine;
using Vortane.Core;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens.Main;
using Vortane.Core.UI.Screens.Policy;

namespace Gallery;

/// <summary>
/// The game behind those pages of the gallery that need it: a new player, in memory only, who has come into the menu.
/// Off those pages nothing of it is to be seen.
/// </summary>
public sealed class RunningGame
{
    private Task? _ready;
    private List<SceneObject> _hidden = [];
    private SceneObject? _page;

    public static RunningGame Of(World world) => world.Slot<RunningGame>();

    /// <summary>Shows the game for a page and waits until its menu stands.</summary>
    public Task Show(World world, SceneObject page)
    {
        _page = page;
        foreach (var root in _hidden)
            root.Active = true;
        _hidden = [];
        return _ready ??= Start(world);
    }

    /// <summary>A page goes; the next one may have come already.</summary>
    public void Leave(World world, SceneObject page)
    {
        if (_page != page)
            return;
        _hidden = [.. world.Scenes.Loaded.Append(world.Scenes.Kept).SelectMany(scene => scene.Roots).Where(root => root.Active && root.Get<PageMark>() is null)];
        foreach (var root in _hidden)
            root.Active = false;
    }

    private static async Task Start(World world)
    {
        world.Saved.Set(TutorialLaunchParameters.SkipAllTutorialPrefsKey, 1);
        world.Container.Install(new LocalServices(ProfileFile.InMemory()));
        GameWorld.Start(world);
        var ui = world.Container.Resolve<IUIService>();
        while (ui.ActiveScreen is not UIMainScreen)
        {
            // A press counts only once the question has been asked.
            if (ui.ActiveScreen is UIPolicyScreen { SceneObject: { } policy } && policy.GetAllBelow<Button>() is [.., var accept])
                world.Pointers.Tap((UiRect)accept.Transform);
            await Wait.Seconds(0.2);
        }

        // The loading screen fades away.
        await Wait.RealSeconds(1);
    }
}
