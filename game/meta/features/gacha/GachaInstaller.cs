/*
 * Registers the gacha classes with the scene's container. The authored roster reference goes to
 * the initializer, which takes it in its constructor and loads it in InitializeAsync.
 */
namespace Vortane.Meta.Features.Gacha;

public sealed class GachaInstaller : SceneInstaller
{
    [Authored] private AssetRef<GachaRosterConfig> _gachaRosterConfig = new();

    public override void Install(Container container)
    {
        container.Bind<GachaInitializer>().ToSelf().WithArgs(_gachaRosterConfig).Single();
        container.Bind<GachaRepository>().ToSelf().Single();
        container.Bind<GachaStorage>().ToSelf().Single();
        container.Bind<GachaService>().ToSelf().Single();
        container.Bind<GachaRewardCardFactory>().ToSelf().Single();
        container.Bind<GachaStorageSyncService>().ToBoth().Single();
    }
}
