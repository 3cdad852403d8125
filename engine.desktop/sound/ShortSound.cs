using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A sound that the card has whole.</summary>
internal sealed class ShortSound(Sound sound) : IVoice
{
    private bool _isNew;

    public void Play() => _isNew = true;

    public void Stop() => Raylib.StopSound(sound);

    public void Update(float gain, float side, bool loops)
    {
        Raylib.SetSoundVolume(sound, gain);
        Raylib.SetSoundPan(sound, SoundCard.Pan(side));
        // Not before, or its beginning would be heard as loud as the last one was.
        if (_isNew || (loops && !Raylib.IsSoundPlaying(sound)))
            Raylib.PlaySound(sound);
        _isNew = false;
    }

    public void Dispose() => Raylib.UnloadSoundAlias(sound);
}
