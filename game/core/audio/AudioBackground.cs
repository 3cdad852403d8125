namespace Vortane.Core.Client.Audio;

/// <summary>
/// A looping background track. Another track fades it out first; if the old one is requested again before that, it
/// fades back in.
/// </summary>
public sealed class AudioBackground : SceneComponent
{
    /// <summary>Seconds of real time from full volume to silence.</summary>
    private const float FadeDuration = 1;

    [Authored] private SoundSource _audioSource = null!;

    private SoundClip? _next;

    public void Play(SoundClip clip)
    {
        if (!_audioSource.IsPlaying)
            Start(clip);
        else
            _next = _audioSource.Clip == clip ? null : clip;
    }

    protected override void Frame()
    {
        _audioSource.Volume += (_next is null ? 1 : -1) * World.Clock.RealDelta / FadeDuration;
        if (_next is null || _audioSource.Volume > 0)
            return;
        _audioSource.Volume = 1;
        Start(_next);
        _next = null;
    }

    private void Start(SoundClip clip)
    {
        _audioSource.Clip = clip;
        _audioSource.Play();
    }
}
