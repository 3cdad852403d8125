namespace Vortane.Meta.Features.Audio;

/// <summary>Makes it as loud as the player wants before anything is heard.</summary>
public sealed class AudioSettingsInitializer(AudioSettingsDataProvider dataProvider, AudioSettingsService service, AudioSettingsSyncService syncService)
{
    public void Initialize()
    {
        service.Initialize(dataProvider.GetMusicSettings(), dataProvider.GetSfxSettings());
        syncService.StartSync();
    }
}
