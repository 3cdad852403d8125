namespace Vortane.Infrastructure.Services.Ads.SubServices;

public interface IAdsAvailabilityService
{
    /// <summary>Whether an interstitial may come now. Rewarded ones always may.</summary>
    bool IsAdsAvailable();
}
