namespace Vortane.Core.Client.Audio;

/// <summary>Sounds once, everywhere alike, whenever it is enabled.</summary>
public sealed class AudioFXActivator : AudioActivator
{
    [Authored] private SoundClip _clip = null!;

    protected override void WhenEnabled() => AudioService?.Fx.Play(_clip);
}
