namespace Vortane.Core.Client.Audio;

/// <summary>Plays every sound of the client, whatever scene is loaded, and sets how loud effects and music are.</summary>
public sealed class AudioService : SceneComponent
{
    /// <summary>With 20 the slider would set the amplitude. With 50 its middle is 15 dB lower, heard as a third as loud.</summary>
    private const float DecibelsPerDecade = 50;

    private const float Silence = 0.0001f;

    [Authored] private AudioBackground _music = null!;
    [Authored] private AudioBackground _ambient = null!;
    [Authored] private AudioWorldFX _smallWorldFx = null!;
    [Authored] private AudioWorldFX _bigWorldFx = null!;
    [Authored] private AudioFX _fx = null!;

    private float _sfxVolume;
    private float _musicVolume;
    private bool _isSfxMuted;
    private bool _isMusicMuted;

    public AudioBackground Music => _music;

    public AudioBackground Ambient => _ambient;

    /// <summary>Frequent sounds of the world: hits, shots, steps.</summary>
    public AudioWorldFX SmallWorldFx => _smallWorldFx;

    /// <summary>Rare sounds, which the frequent ones must not cut off.</summary>
    public AudioWorldFX BigWorldFx => _bigWorldFx;

    public AudioFX Fx => _fx;

    public float SfxVolume
    {
        get => _sfxVolume;
        set
        {
            _sfxVolume = value;
            ApplySfx();
        }
    }

    public bool IsSfxMuted
    {
        get => _isSfxMuted;
        set
        {
            _isSfxMuted = value;
            ApplySfx();
        }
    }

    public float MusicVolume
    {
        get => _musicVolume;
        set
        {
            _musicVolume = value;
            ApplyMusic();
        }
    }

    public bool IsMusicMuted
    {
        get => _isMusicMuted;
        set
        {
            _isMusicMuted = value;
            ApplyMusic();
        }
    }

    private void ApplySfx() => SetVolume(Mixer.Effects, _isSfxMuted ? 0 : _sfxVolume);

    private void ApplyMusic() => SetVolume(Mixer.Music, _isMusicMuted ? 0 : _musicVolume);

    private void SetVolume(string name, float volume) =>
        World.Mixer.Set(name, DecibelsPerDecade * MathF.Log10(Math.Clamp(volume, Silence, 1)));
}
