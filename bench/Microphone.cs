/*
 * Mixes the playing voices into a growing list of samples instead of sending them to a device.
 * NewVoice unpacks a clip once and shares its samples among voices; Play rewinds a voice, Update
 * sets its volume on both sides, and Listen appends a stretch of time to which each voice adds its
 * part. A voice is silent until it has had both Play and Update, and is mixed until it is
 * disposed.
 */
using System.Runtime.InteropServices;
using Engine;
using Engine.Desktop;
using Raylib_cs;

namespace Bench;

/// <summary>Replaces the sound card and records what it would play. Its time only continues when it is told to listen.</summary>
internal sealed unsafe class Microphone : ISoundCard
{
    private const int Rate = Loudness.Rate;

    private readonly Dictionary<SoundClip, float[]> _samples = [];
    private readonly List<Voice> _voices = [];

    public Microphone() => Raylib.SetTraceLogLevel(TraceLogLevel.Warning);

    /// <summary>Left and right samples alternate.</summary>
    public List<float> Heard { get; } = [];

    /// <summary>How far to the side each sound of the world was when it started.</summary>
    public List<float> Sides { get; } = [];

    public bool Update() => true;

    public IVoice NewVoice(SoundClip clip, bool loops)
    {
        if (!_samples.TryGetValue(clip, out var samples))
            _samples.Add(clip, samples = Unpack(clip));
        var voice = new Voice(this, samples);
        _voices.Add(voice);
        return voice;
    }

    public void Listen(double seconds)
    {
        var from = Heard.Count;
        // Counts whole pairs: 1/60 s gives 735 pairs, or 1470 numbers. The span is taken only
        // after this, as growing can move the list's storage.
        CollectionsMarshal.SetCount(Heard, from + (int)(seconds * Rate) * 2);
        var heard = CollectionsMarshal.AsSpan(Heard)[from..];
        // SetCount doesn't clear the new places, and the voices add to what is there.
        heard.Clear();
        foreach (var voice in _voices)
            voice.AddTo(heard);
    }

    private static float[] Unpack(SoundClip clip)
    {
        fixed (byte* kind = ".qoa\0"u8, file = clip.File.Span)
        {
            var wave = Raylib.LoadWaveFromMemory((sbyte*)kind, file, clip.File.Length);
            // 32 bits and two channels make the data readable as floats below, two for each
            // counted sample.
            Raylib.WaveFormat(&wave, Rate, 32, 2);
            // Copied into managed memory, because UnloadWave frees the library's own.
            var samples = new Span<float>(wave.Data, (int)wave.SampleCount * 2).ToArray();
            Raylib.UnloadWave(wave);
            return samples;
        }
    }

    private sealed class Voice(Microphone microphone, float[] samples) : IVoice
    {
        /// <summary>
        /// Starting at the end means silence until Play sets it to 0.
        /// </summary>
        private int _next = samples.Length;
        private bool _loops;
        private float _left, _right;

        public void Play() => _next = 0;

        public void Update(float gain, float side, bool loops)
        {
            // Still at 0 means that nothing has been mixed since Play, so a sound is noted as it
            // starts. Sounds exactly in the middle are left out.
            if (_next == 0 && side != 0)
                microphone.Sides.Add(Math.Abs(side));
            (_left, _right, _loops) = (gain * Level(-side), gain * Level(side), loops);
        }

        public void AddTo(Span<float> heard)
        {
            for (var i = 0; i < heard.Length; i += 2)
            {
                if (_next == samples.Length)
                {
                    // A sound that ends within the stretch leaves the rest of it to the other
                    // voices.
                    if (!_loops)
                        return;
                    _next = 0;
                }

                heard[i] += samples[_next++] * _left;
                heard[i + 1] += samples[_next++] * _right;
            }
        }

        public void Dispose() => microphone._voices.Remove(this);

        /// <summary>The library's formula for the two sides.</summary>
        private static float Level(float side)
        {
            // Maps a side from -1 to 1 onto 0 to 1. The middle gives 0.5 * (3 - 0.25) / 2 = 0.6875
            // for both sides; fully to one side gives 1 there and 0 on the other.
            var part = 0.5f + side / 2;
            return part * (3 - part * part) / 2;
        }
    }
}
