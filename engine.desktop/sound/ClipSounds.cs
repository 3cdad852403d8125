using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Short sounds, each decoded once, when it is first played.</summary>
internal sealed unsafe class ClipSounds : IDisposable
{
    /// <summary>In seconds. Longer sounds and loops are played by <see cref="LongSound"/>.</summary>
    public const float Longest = 10;

    /// <summary>
    /// In seconds. Longer sounds are decoded on another thread and start in a later frame. Shorter ones could be over by then,
    /// as the frame after a click often has to build a whole screen. Decoding one takes about half a millisecond.
    /// </summary>
    private const float Instant = 0.5f;

    private readonly Dictionary<SoundClip, Task<Sound>> _sounds = [];
    private readonly Dictionary<SoundClip, Task<Recording>> _loops = [];

    /// <summary>The type of the file, in the form that the library expects: an extension that ends with 0.</summary>
    public static ReadOnlySpan<byte> KindOf(SoundClip clip) => clip.File.Span switch
    {
        [(byte)'q', (byte)'o', (byte)'a', (byte)'f', ..] => ".qoa\0"u8,
        [(byte)'O', (byte)'g', (byte)'g', ..] => ".ogg\0"u8,
        _ => ".wav\0"u8,
    };

    public Task<Sound> Unpacked(SoundClip clip)
    {
        if (!_sounds.TryGetValue(clip, out var sound))
            _sounds.Add(clip, sound = clip.Length < Instant ? Task.FromResult(Unpack(clip)) : Task.Run(() => Unpack(clip)));
        return sound;
    }

    /// <summary>
    /// Decodes a clip for <see cref="LongSound"/>. Only short loops are kept, because many robots need them; music takes too
    /// much memory.
    /// </summary>
    public Task<Recording> Recorded(SoundClip clip)
    {
        if (clip.Length > Longest)
            return Task.Run(() => Recording.Of(clip));
        if (!_loops.TryGetValue(clip, out var loop))
            _loops.Add(clip, loop = Task.Run(() => Recording.Of(clip)));
        return loop;
    }

    public void Dispose()
    {
        foreach (var sound in _sounds.Values)
            Raylib.UnloadSound(sound.Result);
        _sounds.Clear();
    }

    private static Sound Unpack(SoundClip clip)
    {
        fixed (byte* kind = KindOf(clip), file = clip.File.Span)
        {
            var wave = Raylib.LoadWaveFromMemory((sbyte*)kind, file, clip.File.Length);
            var sound = Raylib.LoadSoundFromWave(wave);
            Raylib.UnloadWave(wave);
            return sound;
        }
    }
}
