namespace Vortane.Core.Client.Audio;

/// <summary>Sounds of the interface, equally loud everywhere.</summary>
public sealed class AudioFX : AudioSourcePool
{
    public void Play(SoundClip clip)
    {
        var source = GetNextSource();
        source.Clip = clip;
        source.Play();
    }
}
