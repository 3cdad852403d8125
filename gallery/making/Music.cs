/*
 * Composes five looping stereo pieces in code and hands them out by name. Each piece method makes
 * a Music with a tempo and a number of bars, builds its notes with the instrument methods, and
 * mixes them into two channels through Play or Echo. Positions are counted in beats from the start
 * of the loop, while the instruments take their lengths in seconds, hence the many factors of
 * _beat. Finish has to come last, because it adds the room and then sets the level of all that has
 * been mixed.
 */
using static Gallery.Making.Waves;

namespace Gallery.Making;

/// <summary>The loops behind menu and battle, far quieter than what happens before them. Whatever rings on beyond the end is heard at the beginning, so no seam is.</summary>
internal sealed class Music
{
    /// <summary>
    /// Both have the length of the loop. Notes are summed into them with no fixed level until
    /// Finish scales the result.
    /// </summary>
    private readonly Sound _left, _right;
    /// <summary>
    /// Seconds in one beat: 60 / 132 gives about 0.45 for the battle.
    /// </summary>
    private readonly double _beat;

    /// <summary>
    /// Four beats to a bar. At 88 beats per minute, 16 bars are 64 beats of 0.68 seconds, a loop of
    /// about 43.6 seconds.
    /// </summary>
    private Music(double beatsPerMinute, int bars)
    {
        _beat = 60 / beatsPerMinute;
        _left = new Sound(bars * 4 * _beat);
        _right = new Sound(bars * 4 * _beat);
    }

    /// <summary>
    /// An iterator, so a piece is composed only when the caller asks for the next one. The name is
    /// a path below the folder of sounds; the channels come as left, then right.
    /// </summary>
    public static IEnumerable<(string Name, Sound[] Channels)> All()
    {
        yield return ("music/menu", Menu());
        yield return ("music/battle", Battle());
        yield return ("music/night", Night());
        yield return ("music/boss", Boss());
        yield return ("music/harbour", Harbour());
    }

    /// <summary>Calm and hopeful: wide chords, a plucked figure that wanders, a light beat from the second part on.</summary>
    private static Sound[] Menu()
    {
        // One chord per bar. The first key is for the bass alone; pads and figure use the other
        // four, so figure may only hold 1 to 4.
        int[][] chords =
        [
            [50, 57, 62, 65, 69], [46, 58, 62, 65, 69], [53, 57, 60, 65, 67], [48, 55, 60, 64, 67],
            [50, 57, 62, 65, 69], [46, 58, 62, 65, 72], [43, 58, 62, 65, 70], [45, 57, 60, 64, 67],
        ];
        int[] figure = [1, 3, 2, 4, 3, 2, 4, 3];
        (double Beat, int Key, double Length)[] melody =
        [
            (0, 81, 1.5), (1.5, 79, 0.5), (2, 77, 2), (4, 74, 1.5), (5.5, 77, 0.5), (6, 79, 2), (8, 81, 1), (9, 84, 1), (10, 79, 2), (12, 76, 3),
            (16, 81, 1.5), (17.5, 82, 0.5), (18, 81, 1), (19, 77, 1), (20, 74, 3), (24, 74, 1), (25, 77, 1), (26, 82, 1), (27, 81, 1), (28, 79, 3),
        ];
        var music = new Music(88, 16);
        for (var bar = 0; bar < 16; bar++)
        {
            var chord = chords[bar % 8];
            var at = bar * 4;
            // Starts at 1 to leave out the bass key. A pad gets 4.4 beats in a bar of 4, so it
            // still sounds when the next chord enters, and the last one wraps into the first bar.
            for (var i = 1; i < chord.Length; i++)
                music.Play(Pad(chord[i], 4.4 * music._beat, 900), at, 0.11, i % 2 == 0 ? -0.7 : 0.7);
            music.Play(Bass(chord[0] - 12, 2.6 * music._beat), at, 0.32);
            music.Play(Bass(chord[0] - 12, 1.1 * music._beat), at + 2.5, 0.26);
            // Eight half beats; i % 4 == 0 lifts the notes on beats 0 and 2 from 0.13 to 0.16.
            for (var i = 0; i < 8; i++)
                music.Echo(Pluck(chord[figure[i]] + 12, 0.22), at + i * 0.5, 0.13 + 0.03 * (i % 4 == 0 ? 1 : 0), i % 2 == 0 ? -0.4 : 0.4);
            // What follows in the loop is drums, so the first eight bars go without them.
            if (bar < 8)
                continue;
            music.Play(Kick(0.8), at, 0.5);
            music.Play(Kick(0.8), at + 2.5, 0.4);
            music.Play(Snap(), at + 2, 0.16, 0.15);
            for (var i = 0; i < 8; i++)
                music.Play(Hat(0.02 + 0.02 * (i % 2), bar * 8 + i), at + i * 0.5, i % 2 == 0 ? 0.03 : 0.06, 0.3);
        }

        // The melody counts from its own start; 32 moves it to bar 8, where the drums enter too.
        // Its last note is written to end at 32 + 28 + 3 = 63, one beat before the loop does.
        foreach (var (beat, key, length) in melody)
            music.Echo(Flute(key, length * music._beat), 32 + beat, 0.16, 0.1);
        return music.Finish(1.8, 0.35, 0.25);
    }

    /// <summary>Drives on: a pulsing bass, short strings, drums that call. The second half lifts the theme over it.</summary>
    private static Sound[] Battle()
    {
        // Four keys per chord here, so strings may only hold 1 to 3.
        int[][] chords = [[40, 64, 67, 71], [40, 64, 67, 71], [36, 64, 67, 72], [38, 62, 66, 69], [40, 64, 67, 71], [43, 62, 67, 71], [45, 64, 69, 72], [47, 63, 66, 71]];
        int[] strings = [1, 2, 3, 2, 1, 3, 2, 3, 1, 2, 3, 2, 3, 2, 1, 2];
        (double Beat, int Key, double Length)[] theme =
        [
            (0, 76, 1.5), (1.5, 78, 0.5), (2, 79, 2), (4, 83, 1.5), (5.5, 81, 0.5), (6, 79, 1), (7, 78, 1), (8, 79, 2), (10, 76, 2), (12, 74, 1.5), (13.5, 78, 2.5),
            (16, 76, 1.5), (17.5, 78, 0.5), (18, 79, 2), (20, 83, 1.5), (21.5, 86, 0.5), (22, 83, 2), (24, 84, 1.5), (25.5, 83, 0.5), (26, 81, 2), (28, 78, 1), (29, 81, 1), (30, 83, 2),
        ];
        var music = new Music(132, 24);
        for (var bar = 0; bar < 24; bar++)
        {
            var chord = chords[bar % 8];
            var at = bar * 4;
            // The bass stays 12 keys below the chord's first key and leaps up to that key on the
            // last half beat of the bar.
            for (var i = 0; i < 8; i++)
                music.Play(Growl(chord[0] - (i == 7 ? 0 : 12), 0.4 * music._beat), at + i * 0.5, i % 2 == 0 ? 0.34 : 0.26);
            for (var i = 0; i < 16; i++)
                music.Play(Bow(chord[strings[i]] + (i % 8 == 6 ? 12 : 0)), at + i * 0.25, i % 4 == 0 ? 0.13 : 0.08, i % 2 == 0 ? -0.5 : 0.5);
            if (bar >= 8)
            {
                // (i - 2) * 0.8 spreads the three upper keys to -0.8, 0 and 0.8.
                for (var i = 1; i < chord.Length; i++)
                    music.Play(Pad(chord[i], 4.2 * music._beat, 1500), at, 0.07, (i - 2) * 0.8);
            }

            foreach (var beat in (double[])[0, 1.5, 2.5])
                music.Play(Kick(1), at + beat, 0.62);
            music.Play(Snare(bar), at + 1, 0.3, 0.1);
            // Adding 50 keeps the seeds of this stroke, 50 to 73, apart from those of the first, 0
            // to 23.
            music.Play(Snare(bar + 50), at + 3, 0.34, 0.1);
            for (var i = 0; i < 16; i++)
                music.Play(Hat(i % 4 == 2 ? 0.05 : 0.015, bar * 16 + i), at + i * 0.25, i % 4 == 2 ? 0.07 : 0.035, -0.3);
            // Bars 7, 15 and 23 end in a fill: six drums from beat 2.5 on, falling from 125 to 65
            // while they move from left to right.
            if (bar % 8 != 7)
                continue;
            for (var i = 0; i < 6; i++)
                music.Play(Tom(125 - 12 * i), at + 2.5 + i * 0.25, 0.34, -0.6 + 0.24 * i);
        }

        // The theme is 32 beats long, so it fills bars 8 to 15 and again 16 to 23. The first time
        // it is heard 12 keys below what is written; the second time the written pitch joins in.
        foreach (var round in (int[])[32, 64])
        {
            foreach (var (beat, key, length) in theme)
            {
                music.Echo(Lead(key - 12, length * music._beat), round + beat, 0.17, 0.15);
                if (round == 64)
                    music.Play(Lead(key, length * music._beat), round + beat, 0.08, -0.4);
            }
        }

        return music.Finish(1.1, 0.22, 0.28);
    }

    /// <summary>Waits more than it drives: a pulse, a figure that never quite arrives, a flute far off. For the Night Shift.</summary>
    private static Sound[] Night()
    {
        int[][] chords = [[38, 57, 62, 65, 68], [38, 57, 62, 65, 68], [34, 58, 62, 65, 69], [33, 57, 61, 64, 67], [38, 57, 62, 65, 68], [41, 56, 60, 65, 68], [43, 58, 62, 67, 70], [45, 57, 61, 64, 70]];
        (double Beat, int Key, double Length)[] melody = [(0, 74, 2.5), (3, 77, 1), (4, 76, 3), (8, 74, 1.5), (10, 70, 2), (12, 69, 3.5), (16, 74, 2.5), (19, 80, 1), (20, 77, 3), (24, 79, 1.5), (26, 77, 1), (27, 74, 1), (28, 73, 3.5)];
        int[] figure = [1, 4, 2, 3, 1, 4, 3, 2];
        var music = new Music(112, 16);
        for (var bar = 0; bar < 16; bar++)
        {
            var chord = chords[bar % 8];
            var at = bar * 4;
            for (var i = 1; i < chord.Length; i++)
                music.Play(Pad(chord[i] - 12, 4.3 * music._beat, 620), at, 0.1, i % 2 == 0 ? -0.8 : 0.8);
            for (var i = 0; i < 8; i++)
            {
                music.Play(Growl(chord[0] - 12, 0.3 * music._beat), at + i * 0.5, i % 4 == 0 ? 0.3 : 0.17);
                music.Echo(Pluck(chord[figure[i]] + 12, 0.1), at + i * 0.5, i % 4 == 2 ? 0.13 : 0.07, i % 2 == 0 ? -0.6 : 0.6);
                music.Play(Hat(0.012 + 0.02 * (i % 2), bar * 8 + i), at + i * 0.5, 0.045, 0.4);
            }

            music.Play(Kick(1), at, 0.55);
            music.Play(Kick(0.8), at + 1.75, 0.3);
            music.Play(Snap(), at + 2, 0.2, -0.1);
            // Every fourth bar ends in four falling drums, from beat 3 to 3.75, which lead into
            // the next bar.
            if (bar % 4 != 3)
                continue;
            for (var i = 0; i < 4; i++)
                music.Play(Tom(92 - 9 * i), at + 3 + i * 0.25, 0.3, 0.5 - 0.3 * i);
        }

        foreach (var (beat, key, length) in melody)
            music.Echo(Flute(key, length * music._beat), 32 + beat, 0.13, -0.2);
        return music.Finish(2.2, 0.4, 0.26);
    }

    /// <summary>
    /// A march of officials: low brass that insists, a drum that counts, a typewriter and its bell. They state their case, look
    /// at it from the other side, and state it again, louder.
    /// </summary>
    private static Sound[] Boss()
    {
        int[][] march = [[40, 52, 55, 59], [40, 52, 55, 59], [41, 53, 57, 60], [40, 52, 55, 59], [45, 52, 57, 60], [43, 50, 55, 59], [41, 53, 57, 60], [47, 54, 57, 63]];
        int[][] otherSide = [[45, 52, 57, 60], [45, 52, 57, 60], [41, 53, 57, 60], [43, 50, 55, 59], [48, 55, 60, 64], [47, 54, 57, 63], [45, 52, 57, 60], [47, 54, 57, 63]];
        // Three sections of eight bars give one chord for each of the 24 bars, so chords[bar]
        // needs no remainder. More bars would need more chords, or the index runs out of range.
        int[][] chords = [.. march, .. otherSide, .. march];
        (double Beat, int Key, double Length)[] theme =
        [
            (0, 52, 0.75), (1, 52, 0.75), (2, 55, 0.75), (3, 53, 0.75), (4, 52, 1.5), (6, 47, 1.5), (8, 53, 0.75), (9, 53, 0.75), (10, 57, 0.75), (11, 55, 0.75), (12, 52, 3),
            (16, 57, 0.75), (17, 57, 0.75), (18, 60, 0.75), (19, 59, 0.75), (20, 55, 1.5), (22, 59, 1.5), (24, 60, 1), (25, 57, 1), (26, 53, 1), (27, 57, 1), (28, 54, 3),

            (32, 57, 1.5), (33.5, 60, 0.5), (34, 64, 1.75), (36, 62, 0.75), (37, 60, 0.75), (38, 57, 1.5), (40, 60, 1.5), (41.5, 57, 0.5), (42, 53, 1.75), (44, 59, 0.75), (45, 62, 0.75), (46, 55, 1.5),
            (48, 64, 1.5), (49.5, 67, 0.5), (50, 60, 1.75), (52, 63, 0.75), (53, 59, 0.75), (54, 54, 1.5), (56, 60, 0.75), (57, 64, 0.75), (58, 69, 1.5), (60, 66, 1), (61, 63, 1), (62, 59, 1.75),

            (64, 52, 0.75), (65, 52, 0.75), (66, 55, 0.75), (67, 59, 0.75), (68, 64, 1.5), (70, 59, 1.5), (72, 65, 0.75), (73, 60, 0.75), (74, 57, 0.75), (75, 60, 0.75), (76, 59, 3),
            (80, 60, 1.5), (81.5, 57, 0.5), (82, 64, 1.75), (84, 62, 0.75), (85, 59, 0.75), (86, 67, 1.5), (88, 65, 0.75), (89, 60, 0.75), (90, 57, 0.75), (91, 53, 0.75), (92, 54, 1.5), (93.5, 59, 0.5), (94, 63, 1.75),
        ];
        var music = new Music(126, 24);
        for (var bar = 0; bar < 24; bar++)
        {
            var chord = chords[bar];
            var at = bar * 4;
            for (var beat = 0; beat < 4; beat++)
            {
                // The bass steps between two keys, seven apart: for a chord on 40 it plays 28 on
                // even beats and 35 on odd ones.
                music.Play(Growl(beat % 2 == 0 ? chord[0] - 12 : chord[0] - 5, 0.7 * music._beat), at + beat, 0.42);
                for (var i = 1; i < chord.Length; i++)
                    music.Play(Bow(chord[i] + 12), at + beat + 0.5, 0.13, (i - 2) * 0.6);
                music.Play(Kick(1.2), at + beat, beat % 2 == 0 ? 0.7 : 0.4);
            }

            // beat * 4 turns quarter beats into whole numbers, so the six strokes of a bar get
            // different seeds: 4, 10, 11, 12, 14 and 15 in bar 0.
            foreach (var (beat, gain) in ((double, double)[])[(1, 0.34), (2.5, 0.14), (2.75, 0.18), (3, 0.36), (3.5, 0.16), (3.75, 0.2)])
                music.Play(Snare(bar * 6 + (int)(beat * 4)), at + beat, gain, 0.1);
            if (bar >= 8)
            {
                // Somebody writes it all down.
                for (var i = 0; i < 14; i++)
                    music.Play(Snap(), at + i * 0.25, i % 3 == 0 ? 0.1 : 0.05, -0.6 + 0.08 * i);
            }

            // Where there is typing, it ends at beat 3.25, which leaves room for this bell at 3.5.
            if (bar % 4 == 3)
                music.Play(Pluck(100, 0.3), at + 3.5, 0.2, 0.6);
        }

        // These beats count from the start of the loop, unlike the melodies of menu, battle and
        // night, since the theme runs through all three sections. From beat 64 on a third voice
        // joins, 12 keys up.
        foreach (var (beat, key, length) in theme)
        {
            music.Play(Lead(key, length * music._beat), beat, 0.26, -0.2);
            music.Play(Lead(key - 12, length * music._beat), beat, 0.22, 0.2);
            if (beat >= 64)
                music.Echo(Lead(key + 12, length * music._beat), beat, 0.12, 0.4);
        }

        return music.Finish(1.2, 0.25, 0.28);
    }

    /// <summary>Wind over water, a far-off bell buoy.</summary>
    private static Sound[] Harbour()
    {
        // At 60 beats per minute a beat is one second, so positions here can be read as seconds in
        // a loop of 24.
        var music = new Music(60, 6);
        for (var i = 0; i < 4; i++)
        {
            // Gusts overlap each other, so the wind never stops and never begins.
            foreach (var side in (double[])[-0.8, 0.8])
            {
                // A gust lasts 12 seconds and the next starts after 6; the last starts at 18 and
                // wraps to second 6. Left and right take different seeds, so they don't carry the
                // same noise.
                var gust = new Sound(12).Noise(Swell(5, 12, 6), i * 2 + (side < 0 ? 1 : 0));
                // Relies on Filter changing the gust itself, as the result is dropped. The limit
                // wanders between 20 and 500.
                gust.Filter(Pass.Low, t => 260 + 240 * Math.Sin(t * 0.5 + i)).Filter(Pass.High, 70);
                music.Play(gust, i * 6, 1.3, side);
                // Both sides share a seed, but adding side below starts the left one 1.6 seconds
                // before the right, so a wave rolls across.
                var wave = new Sound(5).Noise(Swell(1.6, 5, 3), 40 + i).Filter(Pass.Band, t => 900 + 500 * Math.Sin(t), 0.6);
                music.Play(wave, i * 6 + 1.7 + side, 0.16, side);
            }
        }

        foreach (var at in (double[])[7, 8.1, 19])
            music.Play(new Sound(4).Tone(At(622), Fall(0.9)).Tone(At(1702), Fall(0.3, 0.3)), at, 0.035, 0.6);
        return music.Finish(2.5, 0.5, 0.2);
    }

    // ---- instruments

    private static Sound Pad(int key, double length, double brightness)
    {
        // Two voices a little below and above the key beat against each other, which makes the
        // chord wide. The filter starts at 0.6 of the brightness and drifts between 0.2 and 1.
        var sound = new Sound(length + 0.6);
        foreach (var detune in (double[])[-0.08, 0.07])
            sound.Tone(At(Key(key + detune)), Swell(0.5, length + 0.6, 0.9, 0.5), Saw);
        return sound.Filter(Pass.Low, t => brightness * (0.6 + 0.4 * Math.Sin(t * 1.3)));
    }

    /// <summary>
    /// The upper tone is slightly off twice the pitch, so it shimmers. With the key as seed, the
    /// same key is plucked the same way each time.
    /// </summary>
    private static Sound Pluck(int key, double ring) => new Sound(ring * 4)
        .Tone(At(Key(key)), Fall(ring, 0.7), Triangle).Tone(At(Key(key) * 2.003), Fall(ring * 0.4, 0.3)).Noise(Fall(0.002, 0.2), key);

    private static Sound Bass(int key, double length) => new Sound(length + 0.05)
        .Tone(At(Key(key)), Swell(0.01, length + 0.05, 0.15), Triangle).Tone(At(Key(key) * 2), Fall(0.25, 0.25), Triangle);

    private static Sound Growl(int key, double length) => new Sound(length + 0.03)
        .Tone(At(Key(key)), Swell(0.004, length + 0.03, 0.04), Saw).Tone(At(Key(key)), Swell(0.004, length + 0.03, 0.04, 0.4))
        .Filter(Pass.Low, Glide(1500, 260, 0.09), 1.3).Drive(1.3).Filter(Pass.High, 45);

    private static Sound Bow(int key) => new Sound(0.2)
        .Tone(At(Key(key)), Fall(0.07, 0.6, 0.008), Saw).Tone(At(Key(key + 0.1)), Fall(0.07, 0.6, 0.008), Saw).Filter(Pass.Low, Glide(3600, 900, 0.06));

    /// <summary>
    /// The pitch wavers by 0.4 percent, about five times a second; Math.Min(t, 1) lets that grow
    /// over the first second, so short notes stay nearly straight.
    /// </summary>
    private static Sound Flute(int key, double length) => new Sound(length + 0.3)
        .Tone(t => Key(key) * (1 + 0.004 * Math.Sin(t * 30) * Math.Min(t, 1)), Swell(0.06, length + 0.25, 0.3), Triangle)
        .Noise(Swell(0.03, length, 0.2, 0.05), key).Filter(Pass.Low, 2600);

    /// <summary>
    /// Only the first voice wavers, fully after half a second; the second stays 0.09 keys above.
    /// The filter closes from 3100 towards 900.
    /// </summary>
    private static Sound Lead(int key, double length) => new Sound(length + 0.2)
        .Tone(t => Key(key) * (1 + 0.004 * Math.Sin(t * 34) * Math.Min(t * 2, 1)), Swell(0.02, length + 0.15, 0.15, 0.6), Saw)
        .Tone(At(Key(key + 0.09)), Swell(0.02, length + 0.15, 0.15, 0.5), Saw).Filter(Pass.Low, t => 900 + 2200 * Math.Exp(-t / 0.5), 0.9);

    private static Sound Kick(double weight) => new Sound(0.4).Tone(Glide(150, 46, 0.028), Fall(0.11 * weight)).Noise(Fall(0.003, 0.3), 1);

    private static Sound Snare(int seed) => new Sound(0.3).Noise(Fall(0.06), seed).Filter(Pass.High, 1200).Tone(Glide(260, 170, 0.02), Fall(0.05, 0.8));

    /// <summary>
    /// Dips to a fifth between 6 and 11 and between 17 and 22 milliseconds, so one noise is heard
    /// as several quick strokes.
    /// </summary>
    private static Sound Snap() => new Sound(0.15).Noise(t => Math.Exp(-t / 0.02) * (t % 0.011 < 0.006 || t > 0.025 ? 1 : 0.2), 3).Filter(Pass.Band, 1900, 1.2);

    private static Sound Hat(double ring, int seed) => new Sound(ring * 5).Noise(Fall(ring), seed).Filter(Pass.High, 7500);

    private static Sound Tom(double pitch) => new Sound(0.4).Tone(Glide(pitch * 1.6, pitch, 0.03), Fall(0.12)).Noise(Fall(0.01, 0.3), 2).Drive(1.3);

    // ---- the mix

    /// <param name="side">-1 is all to the left, 1 all to the right.</param>
    private void Play(Sound sound, double beat, double gain, double side = 0)
    {
        // Keeps the power equal across the sides. In the middle both factors are 1; at -1 the left
        // gets 1.41 and the right nothing.
        var angle = (side + 1) * Math.PI / 4;
        _left.Add(sound, beat * _beat, gain * Math.Cos(angle) * Math.Sqrt(2), wraps: true);
        _right.Add(sound, beat * _beat, gain * Math.Sin(angle) * Math.Sqrt(2), wraps: true);
    }

    /// <summary>Played, and twice more from the other side, ever softer.</summary>
    private void Echo(Sound sound, double beat, double gain, double side)
    {
        // The repeats lie 1.5 times as far out, so side should stay within 2/3: 0.6 becomes 0.9,
        // but more than 1 would turn one channel's gain negative.
        Play(sound, beat, gain, side);
        Play(sound, beat + 0.75, gain * 0.4, -side * 1.5);
        Play(sound, beat + 1.5, gain * 0.17, side * 1.5);
    }

    /// <summary>
    /// Changes the channels in place and is meant to be called once, at the end. The piece must not
    /// be silent, because the loudest sample is the divisor.
    /// </summary>
    private Sound[] Finish(double roomSeconds, double room, double peak)
    {
        _left.Room(roomSeconds, room, wraps: true);
        // A slightly longer room on the right makes the two sides ring differently.
        _right.Room(roomSeconds * 1.07, room, wraps: true);
        // Both by one measure, or the middle would wander; a soft ceiling keeps single peaks from deciding it.
        var loudest = Math.Max(_left.Samples.Max(Math.Abs), _right.Samples.Max(Math.Abs));
        // The loudest sample lands exactly on peak. Quieter ones are lifted by the curve: half as
        // loud comes out at about 0.7 of peak.
        foreach (var channel in (Sound[])[_left, _right])
        {
            for (var i = 0; i < channel.Samples.Length; i++)
                channel.Samples[i] = (float)(peak * Math.Tanh(1.5 * channel.Samples[i] / loudest) / Math.Tanh(1.5));
        }

        return [_left, _right];
    }
}
