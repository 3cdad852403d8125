namespace Engine;

/// <summary>Plays a sound at the position of its object. It continues while the game is paused.</summary>
public sealed class SoundSource : SceneComponent, Roll<SoundSource>.IMember
{
    [Authored] private SoundClip? _clip;
    [Authored] private float _volume = 1;
    [Authored] private bool _loop;

    /// <summary>Whether distance and direction affect the sound. Otherwise it is the same everywhere.</summary>
    [Authored] private bool _spatial;

    [Authored] private string _group = Mixer.Effects;
    [Authored] private bool _playsOnActivate;

    private double _endsAt;

    int Roll<SoundSource>.IMember.Place { get; set; }

    public SoundClip? Clip
    {
        get => _clip;
        set => _clip = value;
    }

    public float Volume
    {
        get => _volume;
        set => _volume = Math.Clamp(value, 0, 1);
    }

    public bool Loop
    {
        get => _loop;
        set => _loop = value;
    }

    public bool Spatial
    {
        get => _spatial;
        set => _spatial = value;
    }

    public string Group
    {
        get => _group;
        set => _group = value;
    }

    /// <summary>
    /// True until the frame after its end: a sound that was started between two frames is first heard in the second one,
    /// however late that comes.
    /// </summary>
    public bool IsPlaying => _endsAt > 0 && (_loop || World.Clock.RealBefore < _endsAt);

    /// <summary>
    /// The number of starts. After a change, the window plays the sound from the beginning, even if it is the same one.
    /// </summary>
    public int Starts { get; private set; }

    /// <summary>Plays the sound from the beginning, even if it is already playing.</summary>
    public void Play()
    {
        if (_clip is null || !IsWorking)
            return;
        Starts++;
        _endsAt = World.Clock.RealNow + _clip.Length;
    }

    protected override void WhenEnabled()
    {
        World.Mixer.Sources.Add(this);
        if (_playsOnActivate)
            Play();
    }

    protected override void WhenDisabled()
    {
        World.Mixer.Sources.Remove(this);
        _endsAt = 0;
    }
}
