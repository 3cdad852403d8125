namespace Vortane.Meta.Features.Player;

public sealed class PlayerInitializer(PlayerService service, PlayerAvatarSelectionModelSyncService syncService, World world, AssetRef<PlayerConfig> playerConfig)
{
    public async Task InitializeAsync()
    {
        await service.InitializeAsync(await playerConfig.Load(world.Content));
        syncService.StartSync();
    }
}
