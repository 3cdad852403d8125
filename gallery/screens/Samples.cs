using Engine;
using Vortane.Core;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens;
using Vortane.Core.UI.Screens.NotAdmitted;
using Vortane.Core.UI.Screens.Policy;

namespace Gallery;

/// <summary>What the game tells screens that don't fetch everything themselves.</summary>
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
                loading.SetAssetsDownloadingProgress(48_000_000, 17_300_000);
                break;
            case UINotAdmittedScreen refused: refused.Show(ClientConnectionResult.DeclinedAsPlaying); break;
        }
    }
}
