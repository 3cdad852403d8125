using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Plays what a world's sound sources say, as it is heard from the main camera. Without a sound card it does nothing.
/// </summary>
internal sealed class SoundOutput : IDisposable
{
    /// <summary>Units from the camera up to which a sound is as loud as recorded; at twice the way it is half as loud.</summary>
    private const float Near = 16;

    /// <summary>How much of a sound at the very side is missing in the other ear.</summary>
    private const float Width = 0.7f;

    private readonly World _world;
    private readonly ClipSounds _sounds = new();
    private readonly Dictionary<SoundSource, Voice> _voices = [];
    private readonly List<SoundSource> _gone = [];

    // Looking for sound cards takes longer than opening the window.
    private readonly Task _opening = Task.Run(Open);
    private int _frame;

    public SoundOutput(World world) => _world = world;

    public void Update()
    {
        if (!_opening.IsCompleted || !Raylib.IsAudioDeviceReady())
            return;
        _frame++;
        foreach (var source in _world.Mixer.Sources.Items)
        {
            if (source.Starts > 0)
                Follow(source);
        }

        foreach (var (source, voice) in _voices)
        {
            if (voice.SeenIn != _frame)
                _gone.Add(source);
        }

        foreach (var source in _gone)
        {
            _voices.Remove(source, out var voice);
            voice!.Dispose();
        }

        _gone.Clear();
    }

    public void Dispose()
    {
        _opening.Wait();
        if (!Raylib.IsAudioDeviceReady())
            return;
        foreach (var voice in _voices.Values)
            voice.Dispose();
        _sounds.Dispose();
        Raylib.CloseAudioDevice();
    }

    private static void Open()
    {
        // Music is decoded so far ahead that it plays on while a scene loads.
        Raylib.SetAudioStreamBufferSizeDefault(32768);
        Raylib.InitAudioDevice();
    }

    private void Follow(SoundSource source)
    {
        _voices.TryGetValue(source, out var voice);
        if (!source.IsPlaying)
        {
            if (voice is null)
                return;
            voice.Stop();
            voice.SeenIn = _frame;
            return;
        }

        if (source.Clip is { } clip && (voice is null || voice.Starts != source.Starts))
        {
            if (voice?.Clip != clip)
            {
                voice?.Dispose();
                _voices[source] = voice = new Voice(clip);
            }

            voice.Starts = source.Starts;
            voice.Play(_sounds, source.Loop);
        }

        if (voice is null)
            return;
        var (gain, side) = source.Spatial ? Heard(source.Transform.Position) : (1, 0);
        voice.Update(source.Volume * _world.Mixer.Gain(source.Group) * gain, side, source.Loop);
        voice.SeenIn = _frame;
    }

    private (float Gain, float Side) Heard(Vector3 place)
    {
        if (_world.Cameras.Main is not { } ear)
            return (1, 0);
        var way = place - ear.Transform.Position;
        var distance = way.Length();
        return (Near / MathF.Max(distance, Near), distance < 0.01f ? 0 : Vector3.Dot(way / distance, ear.Transform.Right) * Width);
    }
}
