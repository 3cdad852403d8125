namespace Vortane.Core.Client.Audio;

/// <summary>A few sources that take turns: playing makes nothing new, and one sound too many cuts off the oldest.</summary>
public abstract class AudioSourcePool : SceneComponent, INormalised
{
    [Authored] private SoundSource[] _audioSources = [];

    private int _index;

    public SoundSource GetNextSource()
    {
        var source = _audioSources[_index];
        _index = (_index + 1) % _audioSources.Length;
        return source;
    }

    void INormalised.Normalise(string address)
    {
        if (_audioSources.Length == 0)
            throw new ArgumentException($"{GetType().Name} needs at least one source: list them in 'audioSources'.");
    }
}
