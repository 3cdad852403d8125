using Raylib_cs;

namespace Engine.Desktop;

/// <summary>What the sound card plays of one source: a short sound out of memory, or a long one piece by piece.</summary>
internal sealed class Voice(SoundClip clip) : IDisposable
{
    private Sound? _short;
    private LongSound? _long;
    private bool _isOn;
    private bool _isNew;

    public SoundClip Clip => clip;

    /// <summary>How often its source had been started when it was.</summary>
    public int Starts { get; set; }

    /// <summary>The last frame in which its source was there.</summary>
    public int SeenIn { get; set; }

    public void Play(ClipSounds sounds, bool loops)
    {
        if (_long is null && _short is null)
        {
            if (loops || clip.Length > ClipSounds.Longest)
                _long = new LongSound(clip);
            else
                _short = sounds.NewVoice(clip);
        }

        (_isOn, _isNew) = (true, true);
        _long?.Restart();
    }

    public void Stop()
    {
        if (!_isOn)
            return;
        _isOn = false;
        _long?.Stop();
        if (_short is { } sound)
            Raylib.StopSound(sound);
    }

    /// <param name="side">-1 is all to the left, 1 all to the right.</param>
    public void Update(float gain, float side, bool loops)
    {
        // The library's pan runs the other way round.
        var pan = 0.5f - side / 2;
        _long?.Update(gain, pan, loops);
        if (_short is not { } sound)
            return;
        Raylib.SetSoundVolume(sound, gain);
        Raylib.SetSoundPan(sound, pan);
        // Not before, or its beginning would be heard as loud as the last sound.
        if (_isNew || (loops && !Raylib.IsSoundPlaying(sound)))
            Raylib.PlaySound(sound);
        _isNew = false;
    }

    public void Dispose()
    {
        _long?.Dispose();
        if (_short is { } sound)
            Raylib.UnloadSoundAlias(sound);
    }
}
