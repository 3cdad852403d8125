/*
 * Starts the profile: it loads the config, lets the service fill its models, and then fetches the
 * nickname again whenever the texts change.
 */
namespace Vortane.Meta.Features.Player;

public sealed class PlayerInitializer(PlayerService service, PlayerAvatarSelectionModelSyncService syncService, World world, AssetRef<PlayerConfig> playerConfig)
{
    public async Task InitializeAsync()
    {
        await service.InitializeAsync(await playerConfig.Load(world.Content));
        // Started only after the stored avatar was loaded, so that syncing begins from that value.
        syncService.StartSync();
        // The initialization may be repeated, and must not subscribe twice.
        world.Texts.Changed -= TranslateNickname;
        world.Texts.Changed += TranslateNickname;
    }

    private void TranslateNickname() => service.TranslateNicknameAsync().Forget();
}
