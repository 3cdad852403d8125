using System.Diagnostics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// The machine's sound card. While there is none, it is looked for again and again on another thread: headphones are
/// often plugged in, and unplugged, while the game is running.
/// </summary>
internal sealed unsafe class SoundCard : ISoundCard, IDisposable
{
    /// <summary>Seconds until a missing card is looked for again.</summary>
    private const double Pause = 4;

    /// <summary>In seconds. A card that has not asked for more silence for this time counts as gone.</summary>
    private const double Patience = 3;

    /// <summary>
    /// The longest time, in seconds, that the program waits at its end for the card to close. If the card has gone, the
    /// library never returns.
    /// </summary>
    private const double Farewell = 1;

    private static readonly short[] Silence = new short[LongSound.Piece];

    private readonly ClipSounds _sounds = new();
    private readonly Stopwatch _sinceUpdate = Stopwatch.StartNew();
    private State _state = State.Opening;

    /// <summary>Opening and closing take longer than a frame.</summary>
    private Task _work;

    /// <summary>The seconds since the state began or the card last asked for silence.</summary>
    private double _waited;

    private int _failedSearches;

    /// <summary>
    /// The library doesn't tell when a card has gone. So it is always given silence to play: a card that is
    /// there keeps asking for more.
    /// </summary>
    private AudioStream _silentStream;

    public SoundCard() => _work = Task.Run(Open);

    private enum State
    {
        Missing,
        Opening,
        Playing,

        /// <summary>Lasts one frame, in which all voices are disposed before the card is closed.</summary>
        Gone,

        Closing,
    }

    public bool Update()
    {
        // A single long frame does not mean that the card has gone.
        _waited += Math.Min(_sinceUpdate.Elapsed.TotalSeconds, 0.1);
        _sinceUpdate.Restart();
        switch (_state)
        {
            // On Linux without a sound server each search leaves a file open, so they become ever rarer.
            case State.Missing when _waited > (OperatingSystem.IsLinux() ? Pause * _failedSearches : Pause):
            case State.Closing when _work.IsCompleted:
                Enter(State.Opening, Open);
                break;
            case State.Opening when _work.IsCompleted:
                var isFound = (bool)Raylib.IsAudioDeviceReady();
                _failedSearches = isFound ? 0 : _failedSearches + 1;
                Enter(isFound ? State.Playing : State.Missing);
                break;
            case State.Playing when Raylib.IsAudioStreamProcessed(_silentStream):
                _waited = 0;
                fixed (short* silence = Silence)
                    Raylib.UpdateAudioStream(_silentStream, silence, Silence.Length);
                break;
            case State.Playing when _waited > Patience:
                Enter(State.Gone);
                break;
            case State.Gone:
                Enter(State.Closing, Close);
                break;
        }

        return _state == State.Playing;
    }

    public IVoice NewVoice(SoundClip clip, bool loops) =>
        loops || clip.Length > ClipSounds.Longest ? new LongSound(_sounds.Recorded(clip)) : new ShortSound(_sounds.Unpacked(clip));

    /// <summary>Converts from -1 (left) to 1 (right) to the library's values, which run from 1 to 0.</summary>
    public static float Pan(float side) => 0.5f - side / 2;

    public void Dispose()
    {
        if (_work.Wait(TimeSpan.FromSeconds(Farewell)) && Raylib.IsAudioDeviceReady())
            Task.Run(Close).Wait(TimeSpan.FromSeconds(Farewell));
    }

    private void Enter(State state, Action? work = null)
    {
        (_state, _waited) = (state, 0);
        if (work is not null)
            _work = Task.Run(work);
    }

    private void Open()
    {
        Raylib.SetAudioStreamBufferSizeDefault(LongSound.Piece);
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
            return;
        _silentStream = Raylib.LoadAudioStream(44100, 16, 1);
        Raylib.PlayAudioStream(_silentStream);
    }

    private void Close()
    {
        _sounds.Dispose();
        Raylib.UnloadAudioStream(_silentStream);
        Raylib.CloseAudioDevice();
    }
}
