using Engine;
using Vortane.Core.UI;

namespace Gallery;

/// <summary>A window of a screen, opened by pressing buttons as a player does. The player owns enough for all of them.</summary>
/// <param name="presses">The buttons, in order. Those that an earlier visit has used up are skipped.</param>
public sealed class WindowPage<TScreen>(string title, params Func<TScreen, SceneComponent?>[] presses) : GamePage where TScreen : UIScreen
{
    /// <summary>Buttons that cost something only work after there was time to read them.</summary>
    private const float SecondsBetweenPresses = 1;

    public override string Title => title;

    protected override void Show(UiRect page) => Open(page.World).Forget();

    private async Task Open(World world)
    {
        RichPage.Enrich(world.Container);
        var screen = await world.Container.Resolve<IUIService>().ShowAsync<TScreen>();
        foreach (var press in presses)
        {
            await Wait.RealSeconds(SecondsBetweenPresses);
            if (!screen.Exists())
                return;
            if (press(screen) is not { SceneObject.ActiveInScene: true } pressed)
                continue;
            if (pressed.GetAbove<ScrollView>() is { } list)
                list.ScrollTo((UiRect)pressed.Transform, 0.5f);
            await Wait.NextFrame();
            world.Pointers.Tap((UiRect)pressed.Transform);
        }

        // An open text field would keep the arrow keys, which turn the pages.
        await Wait.NextFrame();
        world.Input.TextFocus = null;
    }
}
