using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A sound that is passed to the card as a whole. It starts once it has been decoded.</summary>
internal sealed class ShortSound(Task<Sound> unpacked) : IVoice
{
    private Sound? _sound;
    private bool _isNew;

    public void Play() => _isNew = true;

    public void Update(float gain, float side, bool loops)
    {
        if (!unpacked.IsCompletedSuccessfully)
            return;
        var sound = _sound ??= Raylib.LoadSoundAlias(unpacked.Result);
        Raylib.SetSoundVolume(sound, gain);
        Raylib.SetSoundPan(sound, SoundCard.Pan(side));
        // Started after the volume is set. Otherwise its beginning would be as loud as the last sound.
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
