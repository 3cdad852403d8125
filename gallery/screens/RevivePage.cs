using Engine;
using Vortane.Core.Services.Revive;
using Vortane.Core.UI.Battle.RevivePanel;
using Vortane.Core.UI.Battle.RevivePanel.GoldOffer;

namespace Gallery;

/// <summary>The offer of a revival when all heroes are down, and the window with gems for it.</summary>
public sealed class RevivePage(bool isShort) : GamePage
{
    public override string Title => isShort ? "Gems to get up" : "Everybody down";

    protected override void Show(UiRect page)
    {
        var services = page.World.Container.CreateChild();
        services.Bind<ReviveService>().ToInstance(new ReviveService(page.World, null!, null!, null!));
        var panel = services.Copy(page.World.Content.LoadNow<SceneObject>("battle/hud/revive"), page);
        panel.Get<UIRevivePanelMediator>()!.SmoothActivator.Activate();
        if (isShort)
            panel.Find("Gems")!.Get<UIReviveGoldOfferMediator>()!.Show(() => { });
    }
}
