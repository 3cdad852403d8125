/*
 * Keeps the volume settings in the model and passes them to the audio service. A change is
 * clamped, stored, marked for the sync service and applied at once. Initialize does the same with
 * the stored values but marks nothing, as they need no writing back.
 */
namespace Vortane.Meta.Features.Audio.Service;

/// <summary>How loud music and effects are.</summary>
public sealed class AudioSettingsService(AudioSettingsModel model, AudioService audioService)
{
    public void Initialize(AudioChannelSettingsEntity? musicSettings, AudioChannelSettingsEntity? sfxSettings)
    {
        model.MusicSettings = Read(musicSettings);
        model.SfxSettings = Read(sfxSettings);
        ApplyMusic();
        ApplySfx();
    }

    public AudioChannelSettings GetMusicSettings() => model.MusicSettings;

    public AudioChannelSettings GetSfxSettings() => model.SfxSettings;

    public void SetMusicSettings(AudioChannelSettings settings)
    {
        model.MusicSettings = Clamp(settings);
        // Each channel has its own mark, so that a change to the music does not rewrite the record
        // for the effects.
        model.IsMusicDirty = true;
        ApplyMusic();
    }

    public void SetSfxSettings(AudioChannelSettings settings)
    {
        model.SfxSettings = Clamp(settings);
        model.IsSfxDirty = true;
        ApplySfx();
    }

    /// <summary>
    /// A channel without a record starts at full volume and unmuted.
    /// </summary>
    private static AudioChannelSettings Read(AudioChannelSettingsEntity? entity) => Clamp(new(entity?.Volume ?? 1, entity?.Mute ?? false));

    /// <summary>
    /// Used for stored values as well as new ones: 1.4 becomes 1, and -0.2 becomes 0. The mute flag
    /// is kept.
    /// </summary>
    private static AudioChannelSettings Clamp(AudioChannelSettings settings) => settings with { Volume = Math.Clamp(settings.Volume, 0, 1) };

    private void ApplyMusic()
    {
        audioService.MusicVolume = model.MusicSettings.Volume;
        audioService.IsMusicMuted = model.MusicSettings.IsMuted;
    }

    private void ApplySfx()
    {
        audioService.SfxVolume = model.SfxSettings.Volume;
        audioService.IsSfxMuted = model.SfxSettings.IsMuted;
    }
}
