using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>What the sound card plays of one source: a short sound out of memory, or a long one piece by piece.</summary>
internal sealed unsafe class Voice(SoundClip clip) : IDisposable
{
    private Sound? _sound;
    private Music? _music;
    private nint _file;
    private bool _isOn;

    public SoundClip Clip => clip;

    /// <summary>How often its source had been started when it was.</summary>
    public int Starts { get; set; }

    /// <summary>The last frame in which its source was there.</summary>
    public int SeenIn { get; set; }

    public void Play(ClipSounds sounds, bool loops)
    {
        if (_music is null && _sound is null)
        {
            if (clip.Length > ClipSounds.Longest)
                _music = Open();
            else
                _sound = sounds.NewVoice(clip);
        }

        _isOn = true;
        if (_music is { } music)
        {
            music.Looping = loops;
            _music = music;
            Raylib.StopMusicStream(music);
            Raylib.PlayMusicStream(music);
        }
        else if (_sound is { } sound)
        {
            Raylib.PlaySound(sound);
        }
    }

    public void Stop()
    {
        if (!_isOn)
            return;
        _isOn = false;
        if (_music is { } music)
            Raylib.StopMusicStream(music);
        else if (_sound is { } sound)
            Raylib.StopSound(sound);
    }

    /// <param name="side">-1 is all to the left, 1 all to the right.</param>
    public void Update(float gain, float side, bool loops)
    {
        // The library's pan runs the other way round.
        var pan = 0.5f - side / 2;
        if (_music is { } music)
        {
            Raylib.SetMusicVolume(music, gain);
            Raylib.SetMusicPan(music, pan);
            Raylib.UpdateMusicStream(music);
        }
        else if (_sound is { } sound)
        {
            Raylib.SetSoundVolume(sound, gain);
            Raylib.SetSoundPan(sound, pan);
            if (loops && !Raylib.IsSoundPlaying(sound))
                Raylib.PlaySound(sound);
        }
    }

    public void Dispose()
    {
        if (_music is { } music)
            Raylib.UnloadMusicStream(music);
        if (_sound is { } sound)
            Raylib.UnloadSoundAlias(sound);
        NativeMemory.Free((void*)_file);
    }

    private Music Open()
    {
        // The library goes on reading from the file while it plays.
        _file = (nint)NativeMemory.Alloc((nuint)clip.File.Length);
        clip.File.Span.CopyTo(new Span<byte>((void*)_file, clip.File.Length));
        fixed (byte* kind = ClipSounds.KindOf(clip))
            return Raylib.LoadMusicStreamFromMemory((sbyte*)kind, (byte*)_file, clip.File.Length);
    }
}
