using Engine;
using Vortane.Core;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens.Main;
using Vortane.Core.UI.Screens.Policy;

namespace Gallery;

/// <summary>
/// The game behind the pages that need it: it is in the menu of a new player, who is not saved to disk. On all other
/// pages it is hidden.
/// </summary>
public sealed class RunningGame
{
    private Task? _ready;
    private List<SceneObject> _hidden = [];
    private SceneObject? _page;

    public static RunningGame Of(World world) => world.Slot<RunningGame>();

    /// <summary>Shows the game for a page and waits until the menu is ready.</summary>
    public Task Show(World world, SceneObject page)
    {
        _page = page;
        foreach (var root in _hidden)
            root.Active = true;
        _hidden = [];
        return _ready ??= Start(world);
    }

    /// <summary>Call it when a page is removed; the next one may be shown already.</summary>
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
            // Repeated, because the button only works once the screen waits for an answer.
            if (ui.ActiveScreen is UIPolicyScreen { SceneObject: { } policy } && policy.GetAllBelow<Button>() is [.., var accept])
                world.Pointers.Tap((UiRect)accept.Transform);
            await Wait.Seconds(0.2);
        }

        // Until the loading screen has faded.
        await Wait.RealSeconds(1);
    }
}
