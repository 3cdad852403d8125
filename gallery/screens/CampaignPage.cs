using Engine;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens.Main;
using Vortane.Meta.Features.Campaign;

namespace Gallery;

/// <summary>The campaign of a player who has won two and a half missions since the last visit.</summary>
public sealed class CampaignPage : GamePage
{
    public override string Title => "Campaign";

    protected override void Show(UiRect page) => Open(page.World.Container).Forget();

    private static async Task Open(Container services)
    {
        var campaign = services.Resolve<CampaignService>();
        while (campaign.GetProgress().CurrentMission.Index < 2)
            campaign.UpdateProgress(campaign.GetProgress().CurrentMission.TotalWaves);
        campaign.UpdateProgress(2);
        var menu = await services.Resolve<IUIService>().ShowAsync<UIMainScreen>();
        menu.CampaignProgressModal.Show();
    }
}
