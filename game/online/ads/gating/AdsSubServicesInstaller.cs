/*
 * Binds the cooldown, the battle counter and the check that combines them, which
 * MediationAdsService asks. The services are shared because the timer and the count live in them:
 * the check must read the same instances that AdsInitializer sets going.
 */
namespace Vortane.Infrastructure.Services.Ads.SubServices.Installers;

/// <summary>Binds the rules that ration interstitials.</summary>
public sealed class AdsSubServicesInstaller : SceneInstaller
{
    [Authored] private AssetRef<AdsCooldownSettings> _adsCooldownSettings = new();
    [Authored] private AssetRef<AdsTriesSettings> _triesSettings = new();

    public override void Install(Container container)
    {
        container.Bind<AdsInitializer>().ToBoth().WithArgs(_adsCooldownSettings, _triesSettings).Single();
        container.Bind<AdsCooldownService>().ToSelf().Single();
        container.Bind<AdsCooldownUpdaterService>().ToSelf().Single();
        container.Bind<AdsTriesCountService>().ToSelf().Single();
        container.Bind<IAdsAvailabilityService>().To<AdsAvailabilityService>().Single();
    }
}
