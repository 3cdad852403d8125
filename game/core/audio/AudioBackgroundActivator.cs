/*
 * Hands two authored clips to the Ambient and Music players of the audio service when enabled;
 * without a service, nothing plays.
 */
namespace Vortane.Core.Client.Audio;

/// <summary>Starts its music and its ambience.</summary>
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
