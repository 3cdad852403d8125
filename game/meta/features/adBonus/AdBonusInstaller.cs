/*
 * Registers the ad bonus classes as single instances, so that the service and the sync service
 * work on the same model. The config reference authored here goes to the initializer as an
 * argument.
 */
namespace Vortane.Meta.Features.AdBonus;

public sealed class AdBonusInstaller : SceneInstaller
{
    [Authored] private AssetRef<AdBonusConfig> _adBonusConfig = new();

    public override void Install(Container container)
    {
        container.Bind<AdBonusDataProvider>().ToSelf().Single();
        container.Bind<AdBonusService>().ToSelf().Single();
        container.Bind<AdBonusModel>().ToSelf().Single();
        container.Bind<AdBonusDataSyncService>().ToSelf().Single();
        container.Bind<AdBonusInitializer>().ToSelf().WithArgs(_adBonusConfig).Single();
    }
}
