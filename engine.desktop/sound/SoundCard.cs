using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// The machine's loudspeakers. Where there are none they are looked for again and again, beside the game: headphones are
/// often plugged in when it runs already, and pulled out as well.
/// </summary>
internal sealed unsafe class SoundCard : ISoundCard, IDisposable
{
    /// <summary>Seconds until a missing card is looked for again.</summary>
    private const double Pause = 4;

    /// <summary>Seconds in which the card has taken no silence, after which it counts as gone.</summary>
    private const double Patience = 3;

    /// <summary>Seconds that the program waits for it at its end: the library waits for a card that is gone for ever.</summary>
    private const double Farewell = 1;

    private readonly TimeProvider _time = TimeProvider.System;
    private readonly ClipSounds _sounds = new();
    private readonly short[] _silence = new short[LongSound.Piece];

    // Opening and closing take longer than a frame.
    private Task _work;
    private long _askedAt, _lookedAt;

    /// <summary>
    /// The library doesn't tell when a card has gone. So it is always given silence to play: a card that is
    /// there keeps asking for more.
    /// </summary>
    private AudioStream _beat;

    private double _still;
    private bool _isGone;

    public SoundCard() => _work = Task.Run(Open);

    public bool IsThere()
    {
        if (!_work.IsCompleted)
            return false;
        if (_isGone)
        {
            (_isGone, _work) = (false, Task.Run(Close));
            return false;
        }

        if (!Raylib.IsAudioDeviceReady())
        {
            if (_time.GetElapsedTime(_askedAt).TotalSeconds > Pause)
                (_askedAt, _work) = (_time.GetTimestamp(), Task.Run(Open));
            return false;
        }

        // A single long frame does not mean that the card has gone.
        _still += Math.Min(_time.GetElapsedTime(_lookedAt).TotalSeconds, 0.1);
        _lookedAt = _time.GetTimestamp();
        if (Raylib.IsAudioStreamProcessed(_beat))
        {
            _still = 0;
            fixed (short* silence = _silence)
                Raylib.UpdateAudioStream(_beat, silence, _silence.Length);
        }

        _isGone = _still > Patience;
        return !_isGone;
    }

    public IVoice NewVoice(SoundClip clip, bool loops) =>
        loops || clip.Length > ClipSounds.Longest ? new LongSound(_sounds.Recorded(clip)) : new ShortSound(_sounds.Unpacked(clip));

    /// <summary>The library's pan runs the other way round.</summary>
    public static float Pan(float side) => 0.5f - side / 2;

    public void Dispose()
    {
        if (_work.Wait(TimeSpan.FromSeconds(Farewell)) && Raylib.IsAudioDeviceReady())
            Task.Run(Close).Wait(TimeSpan.FromSeconds(Farewell));
    }

    private void Open()
    {
        Raylib.SetAudioStreamBufferSizeDefault(LongSound.Piece);
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
            return;
        _beat = Raylib.LoadAudioStream(44100, 16, 1);
        Raylib.PlayAudioStream(_beat);
        _still = 0;
    }

    private void Close()
    {
        _sounds.Dispose();
        Raylib.UnloadAudioStream(_beat);
        Raylib.CloseAudioDevice();
    }
}
