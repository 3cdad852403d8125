using Engine;
using Vortane.Core.UI.Screens;

namespace Gallery;

/// <summary>A hero whom the player has just been given.</summary>
public sealed class NewHeroPage : GamePage
{
    public override string Title => "New hero";

    protected override void Show(UiRect page)
    {
        var modal = page.World.Container.Copy(page.World.Content.LoadNow<SceneObject>("widgets/heroReward"), page).Get<UIHeroRewardDisplayModal>()!;
        modal.Show(CardsPage.All(page.World).ElementAt(3));
    }
}
