namespace Vortane.Infrastructure.Services.Ads.SubServices.Tries;

public sealed class AdsTriesSettings : Asset
{
    /// <summary>How many battles of a run have to be entered before an interstitial may come.</summary>
    [Authored] public int interstitialStartTryIndex = 3;
}
