/*
 * Shows the game's own warning for the fault given to the constructor, with a made-up path to the
 * save file. The warning is not part of the page, so Leave has to hide it.
 */
using Engine;
using Vortane.Core.UI.Screens;

namespace Gallery;

/// <summary>The message about a problem with the player's save file.</summary>
public sealed class ProgressPage(ProfileFault fault) : GamePage
{
    public override string Title => fault.ToString();

    protected override void Show(UiRect page) => Warning(page.World).Show(new ProfileTrouble(fault, "/home/gesa/.local/share/Vortane/player.db"));

    protected override void Leave(World world) => Warning(world).Hide();

    private static UIProgressWarning Warning(World world) => world.Container.Resolve<UIProgressWarning>();
}
