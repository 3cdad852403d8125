/*
 * Registers the audio settings classes as single instances. The service and the sync service have
 * to share one model, because one marks changes in it and the other writes them.
 */
namespace Vortane.Meta.Features.Audio;

public sealed class AudioSettingsInstaller : SceneInstaller
{
    public override void Install(Container container)
    {
        container.Bind<AudioSettingsDataProvider>().ToSelf().Single();
        container.Bind<AudioSettingsModel>().ToSelf().Single();
        container.Bind<AudioSettingsSyncService>().ToBoth().Single();
        container.Bind<AudioSettingsService>().ToSelf().Single();
        container.Bind<AudioSettingsInitializer>().ToSelf().Single();
    }
}
