/*
 * Opens the screen whose type it is given, waits for it and lets Samples fill it. RichPage uses
 * the internal Open for the same steps after it has added possessions.
 */
using Engine;
using Vortane.Core.UI;

namespace Gallery;

/// <summary>A screen of the game over the real menu, with sample data.</summary>
public sealed class ScreenPage(Type screen) : GamePage
{
    public override string Title => screen.Name;

    internal void Open(World world) => Open(world.Container.Resolve<IUIService>()).Forget();

    protected override void Show(UiRect page) => Open(page.World);

    private async Task Open(IUIService ui)
    {
        // The type is known only at run time, so the generic method is closed by reflection; the
        // lookup by name needs ShowAsync to have a single overload. The plain Task carries no
        // result, hence the look at ActiveScreen afterwards.
        await (Task)typeof(IUIService).GetMethod(nameof(IUIService.ShowAsync))!.MakeGenericMethod(screen).Invoke(ui, [])!;
        if (ui.ActiveScreen is UIScreen shown)
            Samples.Fill(shown);
    }
}
