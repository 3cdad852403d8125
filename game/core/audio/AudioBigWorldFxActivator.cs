namespace Vortane.Core.Client.Audio;

/// <summary>Plays its sound once, at its own place, whenever it is enabled.</summary>
public sealed class AudioBigWorldFxActivator : AudioActivator
{
    [Authored] private SoundClip _clip = null!;

    protected override void WhenEnabled() => AudioService?.BigWorldFx.Play(_clip, Transform.Position);
}
