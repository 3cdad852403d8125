/*
 * Lets an interstitial through only when the cooldown has run out and enough battles have been
 * entered.
 */
namespace Vortane.Infrastructure.Services.Ads.SubServices;

/// <inheritdoc/>
public sealed class AdsAvailabilityService(AdsCooldownService adsCooldownService, AdsTriesCountService triesCountService) : IAdsAvailabilityService
{
    public bool IsAdsAvailable() => adsCooldownService.CooldownElapsed && triesCountService.TriesCountReached;
}
