/*
 * Builds two short sounds for each of four heroes, from tones, noise and filters. All makes each
 * sound only when its caller asks for the next one. The helpers layer notes or clicks into a Sound
 * and call Finish last, since it measures the loudness of everything added before and fades the
 * end.
 */
using static Gallery.Making.Waves;

namespace Gallery.Making;

/// <summary>The heroes' voices: a whistle, a tuba, a kettle and a ratchet. Each has a call for help and an answer.</summary>
internal static class Voices
{
    public static IEnumerable<(string Name, Sound Sound)> All()
    {
        yield return ("voices/fenna-need", Whistled(0.8, (0, 1900, 1250, 0.26), (0.34, 1800, 1050, 0.36)));
        yield return ("voices/fenna-answer", Whistled(0.35, (0, 1350, 1750, 0.2)));
        yield return ("voices/boje-need", AbilitySounds.Tuba(1, (0, 48, 0.3), (0.36, 43, 0.5)).Finish(0.18, 0.1));
        yield return ("voices/boje-answer", AbilitySounds.Tuba(0.4, (0, 46, 0.22)).Finish(0.2, 0.05));
        yield return ("voices/imke-need", Steam(1.1, 2300, 1300));
        yield return ("voices/imke-answer", Steam(0.45, 1800, 2100));
        yield return ("voices/gesa-need", Ratchet(0.9, 15, -0.7));
        yield return ("voices/gesa-answer", Ratchet(0.25, 26, 0));
    }

    /// <summary>
    /// Each note glides between two pitches, with a vibrato of 14 hertz about six times a second
    /// (38 / 2π). Notes should end before the length, to leave time for the echo: the last one of
    /// fenna-need ends at 0.72 of 0.8 seconds.
    /// </summary>
    private static Sound Whistled(double length, params ReadOnlySpan<(double At, double From, double To, double Length)> notes)
    {
        var sound = new Sound(length);
        foreach (var (at, from, to, held) in notes)
            sound.Add(new Sound(held + 0.02).Tone(t => from + (to - from) * t / held + 14 * Math.Sin(t * 38), Swell(0.03, held, 0.06)).Noise(Swell(0.02, held, 0.05, 0.05), 3), at);
        return sound.Room(0.4, 0.3).Finish(0.45, 0.05);
    }

    /// <summary>A kettle that starts to whistle.</summary>
    private static Sound Steam(double length, double from, double to) => new Sound(length)
        .Noise(Swell(0.08, length, 0.2, 0.8), 5).Filter(Pass.Band, t => from + (to - from) * t / length, 9)
        .Tone(t => from + (to - from) * t / length + 20 * Math.Sin(t * 44), Swell(0.2 * length, length, 0.2, 0.3)).Finish(0.42, 0.05);

    /// <param name="quicker">How much faster the teeth pass at the end than at the beginning.</param>
    private static Sound Ratchet(double length, double teeth, double quicker)
    {
        var sound = new Sound(length);
        var at = 0.0;
        // Each click lasts 0.05 seconds, so the last one still fits whole.
        for (var i = 0; at < length - 0.05; i++)
        {
            // The counter seeds the noise, so that clicks differ, and every second one is filtered
            // 160 hertz higher.
            sound.Add(new Sound(0.05).Noise(Fall(0.004), i).Filter(Pass.Band, 1400 + 500 * quicker * at / length + 160 * (i % 2), 4).Tone(At(340 + 200 * quicker * at / length), Fall(0.008, 0.4), Triangle), at);
            // With 15 teeth and -0.7, the gap grows from 1 / 15 = 0.067 seconds towards 1 / 4.5 =
            // 0.22. A value above -1 keeps the rate positive.
            at += 1 / (teeth * (1 + quicker * at / length));
        }

        return sound.Finish(0.5, 0.02);
    }
}
