/*
 * Loads both settings assets and hands them to the cooldown and the battle counter, which permit
 * no interstitial until then. Dispose detaches both again if they were started.
 */
namespace Vortane.Infrastructure.Services.Ads.SubServices.Cooldown;

/// <summary>Starts the rules for interstitials with their settings.</summary>
public sealed class AdsInitializer(
    ILogger<AdsInitializer> logger,
    World world,
    AdsCooldownUpdaterService adsCooldownUpdaterService,
    AdsTriesCountService adsTriesCountService,
    AssetRef<AdsCooldownSettings> adsCooldownSettings,
    AssetRef<AdsTriesSettings> adsTriesSettings) : IDisposable
{
    public bool IsInitialized { get; private set; }

    public async Task InitializeAsync()
    {
        if (IsInitialized)
            return;
        logger.LogInfo("Initializing Advertisement controllers");
        // Both assets are loaded before either rule starts. If a load throws, nothing is
        // subscribed and IsInitialized stays false, so the call can be repeated.
        var cooldown = await adsCooldownSettings.Load(world.Content);
        var tries = await adsTriesSettings.Load(world.Content);
        adsCooldownUpdaterService.Initialize(cooldown);
        adsTriesCountService.Initialize(tries);
        IsInitialized = true;
    }

    public void Dispose()
    {
        if (!IsInitialized)
            return;
        adsCooldownUpdaterService.Dispose();
        adsTriesCountService.Dispose();
    }
}
