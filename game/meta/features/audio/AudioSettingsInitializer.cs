namespace Vortane.Meta.Features.Audio;

/// <summary>Sets the player's volumes before any sound is played.</summary>
public sealed class AudioSettingsInitializer(AudioSettingsDataProvider dataProvider, AudioSettingsService service, AudioSettingsSyncService syncService)
{
    public void Initialize()
    {
        service.Initialize(dataProvider.GetMusicSettings(), dataProvider.GetSfxSettings());
        syncService.StartSync();
    }
}
