/*
 * Reports all waves of the current mission as passed and then opens the main menu, which so finds
 * a fresh victory. Each visit moves the campaign on by another mission.
 */
using Engine;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens.Main;
using Vortane.Meta.Features.Campaign;

namespace Gallery;

/// <summary>The main menu after a mission has been won.</summary>
public sealed class VictoryPage : GamePage
{
    public override string Title => "Victory";

    protected override void Show(UiRect page)
    {
        var campaign = page.World.Container.Resolve<CampaignService>();
        campaign.UpdateProgress(campaign.GetProgress().CurrentMission.TotalWaves);
        page.World.Container.Resolve<IUIService>().ShowAsync<UIMainScreen>().Forget();
    }
}
