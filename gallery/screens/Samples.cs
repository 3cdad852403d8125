/*
 * Makes the calls that a screen otherwise gets from the code that opens it. ScreenPage passes the
 * active screen after opening, and its type selects the case. Other types stay as they are, so a
 * new screen that depends on such data needs a case here.
 */
using Engine;
using Vortane.Core;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens;
using Vortane.Core.UI.Screens.Gacha;
using Vortane.Core.UI.Screens.NotAdmitted;
using Vortane.Core.UI.Screens.Policy;
using Vortane.Meta.Features.Gacha;

namespace Gallery;

/// <summary>Sample data for the screens that get their data from the code that opens them.</summary>
internal static class Samples
{
    public static void Fill(UIScreen screen)
    {
        switch (screen)
        {
            case UIPolicyScreen policy: policy.Show("https://example.org/terms", "https://example.org/privacy").Forget(); break;
            case UILoadingScreen loading:
                loading.SetAssetsDownloadingLayoutActive(true);
                loading.SetAssetsDownloadingSize(48_000_000);
                // The size comes first, then the loaded part: 17.3 of 48 million, about 36
                // percent.
                loading.SetAssetsDownloadingProgress(48_000_000, 17_300_000);
                break;
            case UIGachaRewardScreen won:
                var services = screen.World.Container;
                // Needs at least one gacha with at least one reward, since First and Last throw on
                // an empty sequence.
                var prize = services.Resolve<GachaService>().GetAll().First().Rewards.Last();
                won.Initialize(new GachaRewardCardData { Reward = prize, RewardCard = services.Resolve<GachaRewardCardFactory>().Create(prize.Reward) }, () => { });
                break;
            case UINotAdmittedScreen refused: refused.Show(ClientConnectionResult.DeclinedAsPlaying); break;
        }
    }
}
