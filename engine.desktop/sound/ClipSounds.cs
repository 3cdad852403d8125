using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Short sounds, each decoded once, when it is first heard.</summary>
internal sealed unsafe class ClipSounds : IDisposable
{
    /// <summary>Seconds; what is longer, or a loop, is a <see cref="LongSound"/>.</summary>
    public const float Longest = 10;

    private readonly ConditionalWeakTable<SoundClip, Decoded> _decoded = [];
    private readonly List<Sound> _all = [];

    /// <summary>The file's kind as the library wants it: an extension that ends with 0.</summary>
    public static ReadOnlySpan<byte> KindOf(SoundClip clip) => clip.File.Span switch
    {
        [(byte)'q', (byte)'o', (byte)'a', (byte)'f', ..] => ".qoa\0"u8,
        [(byte)'O', (byte)'g', (byte)'g', ..] => ".ogg\0"u8,
        _ => ".wav\0"u8,
    };

    public Sound NewVoice(SoundClip clip)
    {
        if (!_decoded.TryGetValue(clip, out var decoded))
            _decoded.Add(clip, decoded = new Decoded(Decode(clip)));
        return Raylib.LoadSoundAlias(decoded.Sound);
    }

    public void Dispose()
    {
        foreach (var sound in _all)
            Raylib.UnloadSound(sound);
        _all.Clear();
        _decoded.Clear();
    }

    private Sound Decode(SoundClip clip)
    {
        fixed (byte* kind = KindOf(clip), file = clip.File.Span)
        {
            var wave = Raylib.LoadWaveFromMemory((sbyte*)kind, file, clip.File.Length);
            var sound = Raylib.LoadSoundFromWave(wave);
            Raylib.UnloadWave(wave);
            _all.Add(sound);
            return sound;
        }
    }

    private sealed record Decoded(Sound Sound);
}
