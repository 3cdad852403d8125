/*
 * Binds the profile's classes as single instances, so that PlayerService and the sync service work
 * on the same selection model. The config is passed as a reference, which PlayerInitializer loads
 * later.
 */
namespace Vortane.Meta.Features.Player;

public sealed class PlayerInstaller : SceneInstaller
{
    [Authored] private AssetRef<PlayerConfig> _playerConfig = new();

    public override void Install(Container container)
    {
        container.Bind<PlayerDataProvider>().ToSelf().Single();
        container.Bind<PlayerNicknameModel>().ToSelf().Single();
        container.Bind<PlayerAvatarSelectionModel>().ToSelf().Single();
        container.Bind<PlayerService>().ToSelf().Single();
        container.Bind<PlayerAvatarSelectionModelSyncService>().ToSelf().Single();
        container.Bind<PlayerInitializer>().ToSelf().WithArgs(_playerConfig).Single();
    }
}
