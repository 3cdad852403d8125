/*
 * Makes the game's short sounds in code and hands them out as pairs of a path-like name and a
 * Sound. All is an iterator, so a sound is computed only when the caller moves on to it, and a
 * second enumeration computes everything again. The other methods build single sounds or families
 * of them, and some are mixed into others, as Wall is into the stapler's shot. Calls on a Sound
 * work in order: Filter and Drive shape what it already holds, and what comes later stays
 * untouched. Bells and Horn leave the closing Finish to their callers.
 */
using static Gallery.Making.Waves;

namespace Gallery.Making;

/// <summary>The short sounds of the game, made of waves and noise.</summary>
internal static class Effects
{
    public static IEnumerable<(string Name, Sound Sound)> All()
    {
        // Battle.
        for (var i = 0; i < 3; i++)
        {
            // The index i runs from 0 to 2 while names count from 1. Each variant is a little
            // higher and has its own noise seed: dockhand1 has thump 170, color 1500 and seed 10,
            // dockhand3 has 194, 1800 and 12. Keep the seed ranges of the weapons apart, or two of
            // them share the same noise.
            yield return ($"battle/dockhand{i + 1}", Shot(0.32, 170 + 12 * i, 1500 + 150 * i, 0.035, 0.09, 10 + i));
            yield return ($"battle/doorbell{i + 1}", Shot(0.6, 120 + 8 * i, 900 + 90 * i, 0.08, 0.2, 20 + i));
            yield return ($"battle/pointer{i + 1}", Shot(0.9, 140 + 10 * i, 1300 + 120 * i, 0.06, 0.32, 40 + i));
            yield return ($"battle/kettle{i + 1}", Shot(0.2, 150 + 14 * i, 1900 + 170 * i, 0.02, 0.05, 45 + i));
            // Shot returns a finished sound, so Finish has to run again once the ricochet is mixed
            // in.
            yield return ($"battle/stapler{i + 1}", Shot(0.4, 190 + 10 * i, 2600 + 160 * i, 0.02, 0.07, 50 + i).Add(Wall(i), 0.03, 0.6).Finish(0.6));
            yield return ($"battle/sewing{i + 1}", Shot(0.24, 250 + 15 * i, 2300 + 150 * i, 0.018, 0.05, 55 + i).Add(Wall(i), 0.05, 0.25).Finish(0.55));
            yield return ($"battle/step{i + 1}", Step(i));
            yield return ($"battle/hit{i + 1}", Hit(i));
        }

        yield return ("battle/laser", new Sound(0.4).Tone(Glide(1900, 240, 0.07), Fall(0.1), Saw).Tone(Glide(950, 120, 0.07), Fall(0.12, 0.6), Square)
            .Filter(Pass.Low, Glide(7000, 900, 0.1), 1.5).Room(0.4, 0.5).Finish(0.8));
        yield return ("battle/wall", Wall(0));
        yield return ("battle/reload", Reload());
        // The filter sweeps from 350 up to 1650 at 0.13 s and back to 350 at 0.26 s. Min holds it
        // there for the rest; without it the sine would turn negative and push the frequency below
        // zero before the sound ends.
        yield return ("battle/swing", new Sound(0.32).Noise(Swell(0.1, 0.3, 0.16), 3).Filter(Pass.Band, t => 350 + 1300 * Math.Sin(Math.PI * Math.Min(t / 0.26, 1)), 1.6).Finish(0.5));
        yield return ("battle/explosion", Explosion());
        yield return ("battle/death", new Sound(0.7).Tone(Glide(260, 60, 0.16), Fall(0.2), Triangle).Noise(Fall(0.12, 0.5), 8).Filter(Pass.Low, Glide(2400, 200, 0.2)).Drive(1.6).Room(0.6, 0.4).Finish(0.5));
        yield return ("battle/heal", Bells(1.1, 0.075, 0.3, 72, 76, 79, 84).Room(1.2, 0.9).Finish(0.65));
        yield return ("battle/pickup", Bells(0.5, 0.06, 0.12, 83, 90).Finish(0.6));
        yield return ("battle/dodge", new Sound(0.3).Noise(Swell(0.04, 0.3, 0.24), 6).Filter(Pass.Band, Glide(2600, 500, 0.1), 1.2).Finish(0.35));
        yield return ("battle/wave", Horn(2.4, (0, 52, 0.5), (0.45, 59, 1.2)).Room(1.8, 0.9).Finish(0.45, 0.6));
        // Switches between two pitches every quarter of a second, so one second holds high, low,
        // high, low.
        yield return ("battle/alarm", new Sound(1).Tone(t => t % 0.5 < 0.25 ? 660 : 495, Swell(0.02, 1, 0.1), Square).Filter(Pass.Low, 2200).Finish(0.35));
        yield return ("battle/victory", Victory());
        yield return ("battle/defeat", Horn(3.2, (0, 59, 0.9), (0.6, 55, 0.9), (1.2, 52, 2)).Filter(Pass.Low, Glide(1400, 300, 1.2)).Room(2.4, 1).Finish(0.4, 0.5));

        // Interface. Short and quiet, because players hear them all the time.
        yield return ("interface/press", new Sound(0.07).Tone(Glide(900, 420, 0.012), Fall(0.014), Triangle).Noise(Fall(0.002, 0.25), 2).Finish(0.4));
        yield return ("interface/confirm", Bells(0.4, 0.05, 0.09, 76, 81).Finish(0.45));
        yield return ("interface/open", new Sound(0.24).Noise(Swell(0.12, 0.24, 0.1, 0.6), 3).Filter(Pass.Band, t => 500 + 5200 * t, 1).Tone(t => 300 + 900 * t, Swell(0.08, 0.2, 0.1, 0.15)).Finish(0.32));
        yield return ("interface/coins", Coins(0.7, 9, 1));
        yield return ("interface/purchase", Coins(0.9, 14, 2).Add(Bells(0.8, 0.07, 0.2, 79, 84, 88), 0.1, 0.5).Finish(0.6));
        yield return ("interface/upgrade", new Sound(1.1).Tone(t => 200 + 500 * t, Swell(0.3, 0.5, 0.15, 0.25), Saw).Filter(Pass.Low, t => 300 + 4000 * t).Add(Bells(0.8, 0.06, 0.3, 74, 78, 81, 86), 0.3).Room(0.9, 0.7).Finish(0.6));
        yield return ("interface/card", new Sound(0.2).Noise(Fall(0.03), 9).Filter(Pass.Band, Glide(4200, 1400, 0.03), 1).Finish(0.4));
        // The rustle swells from 0.15 to 0.29 and stops at 0.7 s, just when the hit lands; the
        // bells follow 0.02 s later. Move these three times together. The filter stands before
        // both additions, so it dulls the rustle alone.
        yield return ("interface/case", new Sound(1.6).Noise(t => t < 0.7 ? 0.15 + 0.2 * t : 0, 4).Filter(Pass.Low, t => 300 + 1500 * t).Add(Hit(0), 0.7, 1.4).Add(Bells(0.9, 0.05, 0.35, 72, 76, 79, 84, 88), 0.72).Room(1.2, 0.8).Finish(0.7));
        yield return ("interface/level", Bells(1.6, 0.09, 0.4, 67, 71, 74, 79, 83).Add(Horn(1.4, (0.1, 55, 1.1)), 0, 0.4).Room(1.4, 0.8).Finish(0.65));
    }

    /// <summary>A crack, the blast, a low thump, and echoes from the walls.</summary>
    internal static Sound Shot(double length, double thump, double color, double blast, double tail, int seed)
    {
        // The three noises take seed, seed + 100 and seed + 200, so the layers of one shot differ
        // from each other.
        var crack = new Sound(0.02).Noise(Fall(0.0025), seed).Filter(Pass.High, 2500);
        var body = new Sound(length).Noise(Fall(blast), seed + 100).Filter(Pass.Band, Glide(color * 2, color * 0.5, blast), 0.9);
        var push = new Sound(length).Tone(Glide(thump, thump * 0.3, blast * 0.8), Fall(blast * 1.1));
        var echo = new Sound(length).Noise(Fall(tail, 1, 0.02), seed + 200).Filter(Pass.Low, Glide(color, color * 0.25, tail));
        // Drive stands between the additions on purpose: body and push go through it, while crack
        // and echo join afterwards and keep their own shape. The second argument of Finish grows
        // with the length, 0.096 for a shot of 0.32 s.
        return new Sound(length).Add(body, 0, 5).Add(push, 0, 0.7).Drive(2).Add(crack, 0, 0.9).Add(echo, 0.01, 1.1).Finish(0.65, length * 0.3);
    }

    /// <summary>
    /// The low-pass comes before Tone and so shapes the noise only. A higher variant has a brighter
    /// thud (700, 820, 940) but a lower tone and a lower scrape, which keeps successive steps from
    /// sounding alike.
    /// </summary>
    private static Sound Step(int variant) => new Sound(0.16)
        .Noise(Fall(0.02, 3.5), 60 + variant).Filter(Pass.Low, 700 + 120 * variant)
        .Tone(Glide(130 - 10 * variant, 60, 0.02), Fall(0.025, 0.5))
        .Add(new Sound(0.09).Noise(Fall(0.02, 0.35, 0.01), 70 + variant).Filter(Pass.Band, 2600 - 300 * variant), 0.015)
        .Finish(0.2);

    internal static Sound Hit(int variant) => new Sound(0.22)
        .Noise(Fall(0.025, 3), 80 + variant).Filter(Pass.Low, Glide(3600, 900, 0.03))
        .Tone(Glide(240 - 25 * variant, 75, 0.025), Fall(0.05)).Drive(1.8)
        .Finish(0.5);

    /// <summary>
    /// The inner noise is open for 4 ms in every 31 ms, which gives separate grains instead of a
    /// hiss. They fade with exp(-t / 0.06), so the third grain, at 0.062 s, has about 0.36 of the
    /// first one's strength.
    /// </summary>
    private static Sound Wall(int variant) => new Sound(0.25)
        .Noise(Fall(0.008), 90 + variant).Filter(Pass.High, 900)
        .Tone(Glide(2400 + 500 * variant, 900, 0.05), Fall(0.03, 0.25))
        .Add(new Sound(0.2).Noise(t => t % 0.031 < 0.004 ? Math.Exp(-t / 0.06) : 0, 95 + variant).Filter(Pass.Band, 1800), 0.03, 0.5)
        .Finish(0.35);

    private static Sound Reload()
    {
        // Six clicks in three close pairs, given as time, pitch and gain. The pitch is also the
        // noise seed, so two clicks of the same pitch would get the same noise. The last one
        // starts at 0.715 s and lasts 0.1 s, which fits into the 0.85 s.
        var sound = new Sound(0.85);
        foreach (var (at, pitch, gain) in ((double, double, double)[])[(0, 1700, 0.6), (0.05, 1100, 0.5), (0.42, 900, 0.9), (0.47, 2300, 0.7), (0.68, 1400, 1), (0.715, 700, 0.8)])
            sound.Add(new Sound(0.1).Noise(Fall(0.008), (int)pitch).Filter(Pass.Band, pitch, 4).Tone(At(pitch * 1.51), Fall(0.012, 0.15)), at, gain);
        return sound.Finish(0.45);
    }

    internal static Sound Explosion()
    {
        var blast = new Sound(1.9).Noise(Fall(0.3, 2.5), 50).Filter(Pass.Low, Glide(5600, 240, 0.3)).Tone(Glide(130, 48, 0.2), Fall(0.4)).Drive(2.6);
        // The product of two sines with unrelated speeds exceeds 0.55 only in short, uneven
        // stretches, so the debris falls irregularly. It is added after the blast's Drive and
        // stays clear of it.
        var rubble = new Sound(1.9).Noise(t => Math.Sin(t * 61) * Math.Sin(t * 37.7) > 0.55 ? Math.Exp(-t / 0.4) : 0, 51).Filter(Pass.Band, 1500);
        return blast.Add(rubble, 0.12, 0.5).Room(1.3, 0.5).Finish(0.6, 0.5);
    }

    private static Sound Victory()
    {
        // Three calls and three steps up to G major, in the tempo of the battle's music, which fades out during the calls.
        const double beat = 60.0 / 132;
        // A beat lasts about 0.455 s; the 60.0 matters, as whole numbers would divide to zero. The
        // first three notes are a triplet within one beat, and notes with the same start form a
        // chord. The final chord starts at 1.364 s, and Horn shortens it to the 2.036 s that are
        // left.
        var sound = Horn(3.4, (0, 62, 0.14), (beat / 3, 62, 0.14), (beat * 2 / 3, 62, 0.14), (beat, 67, 0.5), (beat, 59, 0.5), (beat * 7 / 3, 69, 0.25), (beat * 7 / 3, 66, 0.25), (beat * 3, 71, 1.9), (beat * 3, 67, 1.9), (beat * 3, 62, 1.9), (beat * 3, 43, 1.9));
        foreach (var at in (double[])[0, beat, beat * 3])
            sound.Add(new Sound(0.5).Tone(Glide(160, 52, 0.03), Fall(0.14)), at, 0.5);
        return sound.Add(Bells(1.6, 0.07, 0.4, 79, 83, 86, 91), beat * 3, 0.45).Room(1.7, 0.8).Finish(0.5, 0.6);
    }

    /// <summary>One bell after the other.</summary>
    /// <param name="keys">The numbers of their piano keys.</param>
    internal static Sound Bells(double length, double gap, double ring, params ReadOnlySpan<int> keys)
    {
        // Without keys the result is silence of the full length.
        var sound = new Sound(length);
        for (var i = 0; i < keys.Length; i++)
        {
            var pitch = Key(keys[i]);
            // Each bell is shorter by its own delay, so all end together: with length 1.1 and gap
            // 0.075 the fourth starts at 0.225 s and lasts 0.875 s. The last delay must stay below
            // the length. The upper tones are no whole multiples of the pitch, which sounds
            // metallic, and they die away sooner than the fundamental.
            sound.Add(new Sound(length - gap * i).Tone(At(pitch), Fall(ring, 0.6)).Tone(At(pitch * 2.756), Fall(ring * 0.35, 0.18)).Tone(At(pitch * 5.4), Fall(ring * 0.12, 0.08)), gap * i);
        }

        return sound;
    }

    private static Sound Coins(double length, int count, int seed)
    {
        // The fixed seed repeats the same coins on each run. Every coin draws pitch, time and gain
        // in this order, so another draw in between changes all that follow.
        var random = new Random(seed);
        var sound = new Sound(length);
        for (var i = 0; i < count; i++)
        {
            var pitch = 3100 + random.NextDouble() * 2400;
            var coin = new Sound(0.18).Tone(At(pitch), Fall(0.035)).Tone(At(pitch * 1.47), Fall(0.025, 0.6)).Noise(Fall(0.002, 0.3), i);
            // The power moves coins towards the start: a draw of 0.5 becomes about 0.41.
            // Subtracting 0.2 leaves room for a coin of 0.18 s, so the length must be above 0.2.
            sound.Add(coin, Math.Pow(random.NextDouble(), 1.3) * (length - 0.2), 0.4 + 0.6 * random.NextDouble());
        }

        return sound.Finish(0.5);
    }

    /// <summary>Brass: sawtooth waves that get brighter as they get louder.</summary>
    private static Sound Horn(double length, params ReadOnlySpan<(double At, int Key, double Length)> notes)
    {
        var sound = new Sound(length);
        foreach (var (at, key, seconds) in notes)
        {
            // A note gets 0.25 s to die away but is cut at the end of the whole: in the defeat,
            // the note at 1.2 s would last 2.25 s and gets 2. Each start must lie before the
            // length.
            var note = new Sound(Math.Min(seconds + 0.25, length - at));
            // Three slightly detuned waves at 0.33 each add up to about one voice. The vibrato
            // grows over the first half second, so the attack stays in tune.
            foreach (var detune in (double[])[-0.06, 0, 0.07])
                note.Tone(t => Key(key + detune) * (1 + 0.003 * Math.Sin(t * 32) * Math.Min(t * 2, 1)), Swell(0.05, seconds + 0.22, 0.22, 0.33), Saw);
            // The filter opens from 350 to about 2740 within 0.12 s and then slowly closes again.
            sound.Add(note.Filter(Pass.Low, t => 350 + 2600 * Math.Min(t / 0.12, 1) * Math.Exp(-t / 1.4), 0.9), at);
        }

        return sound;
    }
}
