namespace Vortane.Core.Client.Audio;

/// <summary>Brings its music and its ambience with it.</summary>
public sealed class AudioBackgroundActivator : AudioActivator
{
    [Authored] private SoundClip _musicClip = null!;
    [Authored] private SoundClip _ambientClip = null!;

    protected override void WhenEnabled()
    {
        AudioService?.Ambient.Play(_ambientClip);
        AudioService?.Music.Play(_musicClip);
    }
}
