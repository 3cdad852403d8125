namespace Vortane.Core.Client.Audio;

/// <summary>Sounds of the interface, heard everywhere alike.</summary>
public sealed class AudioFX : AudioSourcePool
{
    public void Play(SoundClip clip)
    {
        var source = GetNextSource();
        source.Clip = clip;
        source.Play();
    }
}
