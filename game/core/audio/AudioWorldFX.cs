namespace Vortane.Core.Client.Audio;

/// <summary>Sounds that come from a place in the world.</summary>
public sealed class AudioWorldFX : AudioSourcePool
{
    public void Play(SoundClip clip, Vector3 position)
    {
        var source = GetNextSource();
        source.Transform.Position = position;
        source.Clip = clip;
        source.Play();
    }
}
