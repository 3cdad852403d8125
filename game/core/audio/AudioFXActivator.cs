namespace Vortane.Core.Client.Audio;

/// <summary>Plays its sound once, without a place, whenever it is enabled.</summary>
public sealed class AudioFXActivator : AudioActivator
{
    [Authored] private SoundClip _clip = null!;

    protected override void WhenEnabled() => AudioService?.Fx.Play(_clip);
}
