/*
 * Decodes a clip into 16-bit samples, with the values of all channels in one array.
 */
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The decoded samples of a sound.</summary>
internal sealed record Recording(short[] Samples, uint Rate, uint Channels)
{
    public static unsafe Recording Of(SoundClip clip)
    {
        fixed (byte* kind = ClipSounds.KindOf(clip), file = clip.File.Span)
        {
            var wave = Raylib.LoadWaveFromMemory((sbyte*)kind, file, clip.File.Length);
            // Copied, because unloading the wave frees its memory. In stereo, 1000 samples give
            // 2000 values.
            var samples = new Span<short>(wave.Data, (int)(wave.SampleCount * wave.Channels)).ToArray();
            Raylib.UnloadWave(wave);
            return new Recording(samples, wave.SampleRate, wave.Channels);
        }
    }
}
