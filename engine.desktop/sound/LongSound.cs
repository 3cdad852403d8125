using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Plays a long recording or a loop by giving it to the sound card piece by piece. The library could decode while it
/// plays, but then it reads compressed files in memory at wrong places, and beyond their end.
/// </summary>
internal sealed unsafe class LongSound(Task<Recording> unpacking) : IVoice
{
    /// <summary>The length of each of the two pieces that the card has, in samples. Together they last while a scene loads.</summary>
    public const int Piece = 32768;

    private short[] _piece = [];
    private AudioStream? _stream;
    private int _next;

    public void Play()
    {
        if (_stream is { } stream)
            Raylib.StopAudioStream(stream);
        _next = 0;
    }

    public void Update(float gain, float side, bool loops)
    {
        if (!unpacking.IsCompletedSuccessfully)
            return;
        var recording = unpacking.Result;
        var stream = _stream ??= Open(recording);
        Raylib.SetAudioStreamVolume(stream, gain);
        Raylib.SetAudioStreamPan(stream, SoundCard.Pan(side));
        for (var i = 0; i < 2 && Raylib.IsAudioStreamProcessed(stream); i++)
        {
            Fill(recording, loops);
            fixed (short* piece = _piece)
                Raylib.UpdateAudioStream(stream, piece, Piece);
        }

        if (!Raylib.IsAudioStreamPlaying(stream))
            Raylib.PlayAudioStream(stream);
    }

    public void Dispose()
    {
        if (_stream is { } stream)
            Raylib.UnloadAudioStream(stream);
    }

    private AudioStream Open(Recording recording)
    {
        _piece = new short[Piece * recording.Channels];
        return Raylib.LoadAudioStream(recording.Rate, 16, recording.Channels);
    }

    /// <summary>Fills the next piece. Loops continue from their beginning without a gap; other sounds end with silence.</summary>
    private void Fill(Recording recording, bool loops)
    {
        var rest = _piece.AsSpan();
        while (rest.Length > 0 && recording.Samples.Length > 0)
        {
            if (_next == recording.Samples.Length)
            {
                if (!loops)
                    break;
                _next = 0;
            }

            var count = Math.Min(rest.Length, recording.Samples.Length - _next);
            recording.Samples.AsSpan(_next, count).CopyTo(rest);
            rest = rest[count..];
            _next += count;
        }

        rest.Clear();
    }
}
