namespace Vortane.Core.Client.Audio;

/// <summary>A loop behind everything else. Another one fades it out first.</summary>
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
        else if (_audioSource.Clip != clip)
            _next = clip;
    }

    protected override void Frame()
    {
        if (_next is null)
            return;
        _audioSource.Volume -= World.Clock.RealDelta / FadeDuration;
        if (_audioSource.Volume > 0)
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
