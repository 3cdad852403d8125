/*
 * Writes the settings for music and effects, each only if its own mark is set.
 */
namespace Vortane.Meta.Features.Audio.Service;

public sealed class AudioSettingsSyncService(AudioSettingsModel model, AudioSettingsDataProvider dataProvider) : DataSyncService
{
    protected internal override bool HasChanges => model.IsMusicDirty || model.IsSfxDirty;

    protected override Task SyncAsync()
    {
        if (model.IsMusicDirty)
            dataProvider.SetMusicSettings(CreateEntity(model.MusicSettings));
        if (model.IsSfxDirty)
            dataProvider.SetSfxSettings(CreateEntity(model.SfxSettings));
        // Cleared only after the writes, so that an exception leaves the marks set for a later
        // pass. As the method has no await, other code on the same thread can't change the
        // settings between writing and clearing.
        model.IsMusicDirty = model.IsSfxDirty = false;
        return Task.CompletedTask;
    }

    private static AudioChannelSettingsEntity CreateEntity(AudioChannelSettings settings) => new(settings.Volume, settings.IsMuted);
}
