namespace Vortane.Core.Client.Audio;

/// <summary>
/// A few sources that take turns, so playing creates nothing. When all of them are busy, the oldest sound is cut off.
/// </summary>
public abstract class AudioSourcePool : SceneComponent, INormalised
{
    [Authored, Fill(From.Own | From.Children)] private SoundSource[] _audioSources = null!;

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
            throw new ArgumentException($"{GetType().Name} needs at least one {nameof(SoundSource)} on its object or below.");
    }
}
