using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A sound that the card has whole. It begins when it is unpacked.</summary>
internal sealed class ShortSound(Task<Sound> unpacked) : IVoice
{
    private Sound? _sound;
    private bool _isNew;

    public void Play() => _isNew = true;

    public void Stop()
    {
        _isNew = false;
        if (_sound is { } sound)
            Raylib.StopSound(sound);
    }

    public void Update(float gain, float side, bool loops)
    {
        if (!unpacked.IsCompletedSuccessfully)
            return;
        var sound = _sound ??= Raylib.LoadSoundAlias(unpacked.Result);
        Raylib.SetSoundVolume(sound, gain);
        Raylib.SetSoundPan(sound, SoundCard.Pan(side));
        // Not before, or its beginning would be heard as loud as the last one was.
        if (_isNew || (loops && !Raylib.IsSoundPlaying(sound)))
            Raylib.PlaySound(sound);
        _isNew = false;
    }

    public void Dispose()
    {
        if (_sound is { } sound)
            Raylib.UnloadSoundAlias(sound);
    }
}
