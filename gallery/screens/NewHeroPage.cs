/*
 * Copies the reward window onto the page and shows the fourth entry of CardsPage.All. Heroes come
 * first there, so this is a hero as long as at least four are configured.
 */
using Engine;
using Vortane.Core.UI.Screens;

namespace Gallery;

/// <summary>The window for a new hero.</summary>
public sealed class NewHeroPage : GamePage
{
    public override string Title => "New hero";

    protected override void Show(UiRect page)
    {
        var modal = page.World.Container.Copy(page.World.Content.LoadNow<SceneObject>("widgets/hero-reward"), page).Get<UIHeroRewardDisplayModal>()!;
        modal.Show(CardsPage.All(page.World).ElementAt(3));
    }
}
