/*
 * Builds one note or drum beat per call as a new Sound, from waves and noise shaped by envelopes
 * and filters. The sounds last longer than the length asked for, so that notes can fade out over
 * the next one. None is brought to a final level here; that is left to the caller.
 */
using static Gallery.Making.Waves;

namespace Gallery.Making;

/// <summary>The instruments of the music. Keys are numbered as on a piano, lengths are in seconds.</summary>
internal static class Instruments
{
    public static Sound Pad(int key, double length, double brightness)
    {
        var sound = new Sound(length + 0.6);
        foreach (var detune in (double[])[-0.08, 0.07])
            sound.Tone(At(Key(key + detune)), Swell(0.5, length + 0.6, 0.9, 0.5), Saw);
        // The limit sways between 0.2 and 1 times brightness, so it stays above zero for any
        // positive value.
        return sound.Filter(Pass.Low, t => brightness * (0.6 + 0.4 * Math.Sin(t * 1.3)));
    }

    /// <summary>
    /// The second tone is slightly off the octave, which makes it shimmer. The key doubles as noise
    /// seed.
    /// </summary>
    public static Sound Pluck(int key, double ring) => new Sound(ring * 4)
        .Tone(At(Key(key)), Fall(ring, 0.7), Triangle).Tone(At(Key(key) * 2.003), Fall(ring * 0.4, 0.3)).Noise(Fall(0.002, 0.2), key);

    public static Sound Bass(int key, double length) => new Sound(length + 0.05)
        .Tone(At(Key(key)), Swell(0.01, length + 0.05, 0.15), Triangle).Tone(At(Key(key) * 2), Fall(0.25, 0.25), Triangle);

    /// <summary>
    /// The high-pass comes last, to remove the lowest rumble after Drive.
    /// </summary>
    public static Sound Growl(int key, double length) => new Sound(length + 0.03)
        .Tone(At(Key(key)), Swell(0.004, length + 0.03, 0.04), Saw).Tone(At(Key(key)), Swell(0.004, length + 0.03, 0.04, 0.4))
        .Filter(Pass.Low, Glide(1500, 260, 0.09), 1.3).Drive(1.3).Filter(Pass.High, 45);

    public static Sound Bow(int key) => new Sound(0.2)
        .Tone(At(Key(key)), Fall(0.07, 0.6, 0.008), Saw).Tone(At(Key(key + 0.1)), Fall(0.07, 0.6, 0.008), Saw).Filter(Pass.Low, Glide(3600, 900, 0.06));

    public static Sound Flute(int key, double length) => new Sound(length + 0.3)
        .Tone(t => Key(key) * (1 + 0.004 * Math.Sin(t * 30) * Math.Min(t, 1)), Swell(0.06, length + 0.25, 0.3), Triangle)
        .Noise(Swell(0.03, length, 0.2, 0.05), key).Filter(Pass.Low, 2600);

    public static Sound Lead(int key, double length) => new Sound(length + 0.2)
        .Tone(t => Key(key) * (1 + 0.004 * Math.Sin(t * 34) * Math.Min(t * 2, 1)), Swell(0.02, length + 0.15, 0.15, 0.6), Saw)
        .Tone(At(Key(key + 0.09)), Swell(0.02, length + 0.15, 0.15, 0.5), Saw).Filter(Pass.Low, t => 900 + 2200 * Math.Exp(-t / 0.5), 0.9);

    public static Sound Kick(double weight) => new Sound(0.4).Tone(Glide(150, 46, 0.028), Fall(0.11 * weight)).Noise(Fall(0.003, 0.3), 1);

    public static Sound Snare(int seed) => new Sound(0.3).Noise(Fall(0.06), seed).Filter(Pass.High, 1200).Tone(Glide(260, 170, 0.02), Fall(0.05, 0.8));

    /// <summary>
    /// For 25 ms the noise alternates between 6 ms at full strength and 5 ms at a fifth, like
    /// several hands clapping, then fades evenly.
    /// </summary>
    public static Sound Snap() => new Sound(0.15).Noise(t => 4 * Math.Exp(-t / 0.02) * (t % 0.011 < 0.006 || t > 0.025 ? 1 : 0.2), 3).Filter(Pass.Band, 1900, 1.2);

    public static Sound Hat(double ring, int seed) => new Sound(ring * 5).Noise(Fall(ring), seed).Filter(Pass.High, 7500);

    /// <summary>
    /// Falls to its pitch from 1.6 times as high: 100 starts at 160.
    /// </summary>
    public static Sound Tom(double pitch) => new Sound(0.4).Tone(Glide(pitch * 1.6, pitch, 0.03), Fall(0.12)).Noise(Fall(0.01, 0.3), 2).Drive(1.3);
}
