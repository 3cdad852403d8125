/*
 * Shows widgets of the game's tutorial panel, with the arrow tip aimed at a button that is added
 * to the page for it. The panel does not belong to the page, so Leave has to hide its widgets.
 */
using Engine;
using Vortane.Core.UI.Tutorial;

namespace Gallery;

/// <summary>The parts that lessons show over the game.</summary>
public sealed class LessonsPage : GamePage
{
    public override string Title => "Lessons";

    protected override void Show(UiRect page)
    {
        var panel = page.World.Container.Resolve<UITutorialPanel>();
        panel.FadeWidget.Show();
        panel.DodgeDoubleTapWidget.Show();
        var button = page.AddButton("Press me");
        panel.ArrowTipWidget.Show((UiRect)button.Transform, "The first one is free.", new(0.5f, 1));
    }

    protected override void Leave(World world) => world.Container.Resolve<UITutorialPanel>().HideAll();
}
