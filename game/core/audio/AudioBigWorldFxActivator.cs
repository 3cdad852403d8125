namespace Vortane.Core.Client.Audio;

/// <summary>Sounds once at its place whenever it is enabled.</summary>
public sealed class AudioBigWorldFxActivator : AudioActivator
{
    [Authored] private SoundClip _clip = null!;

    protected override void WhenEnabled() => AudioService?.BigWorldFx.Play(_clip, Transform.Position);
}
