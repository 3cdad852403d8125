/*
 * Copies the reward window onto the page and shows every second entry of CardsPage.All, starting
 * with the first, which gives a mixed but shorter list.
 */
using Engine;
using Vortane.Core.UI.Screens;

namespace Gallery;

/// <summary>The window that shows rewards.</summary>
public sealed class RewardsPage : GamePage
{
    public override string Title => "Rewards";

    protected override void Show(UiRect page)
    {
        var modal = page.World.Container.Copy(page.World.Content.LoadNow<SceneObject>("widgets/rewards"), page).Get<UIRewardsDisplayModal>()!;
        modal.Show([.. CardsPage.All(page.World).Where((_, i) => i % 2 == 0)]);
    }
}
