/*
 * Composes the ability sounds from noise, tones, bells, brass and clangs, by chains of calls that
 * end in Finish. All pairs each sound with its name; the longer recipes are in methods of their
 * own, and Tuba and ShipBell are building blocks for several sounds. Add changes the sound it is
 * called on, which is why the loops in Launch and Tuba can ignore its result.
 */
using static Gallery.Making.Effects;
using static Gallery.Making.Waves;

namespace Gallery.Making;

/// <summary>The sounds of the heroes' abilities, by the abilities' names.</summary>
internal static class AbilitySounds
{
    /// <summary>
    /// Being an iterator, it computes a sound only when the caller reaches it, and again at each
    /// new enumeration.
    /// </summary>
    public static IEnumerable<(string Name, Sound Sound)> All()
    {
        // The product of two sines switches the noise between full and a tenth, which makes it
        // crackle irregularly. The tone drops from 1000 towards 100 and is near 322 after 0.1 s.
        yield return ("abilities/loose-cable", new Sound(0.8).Noise(t => Fall(0.16)(t) * (Math.Sin(t * 411) * Math.Sin(t * 173) > 0.1 ? 1 : 0.1), 21).Filter(Pass.High, 1400).Tone(t => 100 + 900 * Math.Exp(-t * 14), Fall(0.18, 0.8), Square).Drive(1.6).Room(0.5, 0.4).Finish(0.75, 0.1));
        yield return ("abilities/hot-rivets", new Sound(0.9).Noise(Swell(0.03, 0.9, 0.7), 22).Filter(Pass.Band, Glide(2400, 700, 0.3), 0.8).Add(RobotSounds.Clang(0.5, 390), 0, 0.7).Finish(0.6, 0.1));
        yield return ("abilities/express-delivery", Launch());
        yield return ("abilities/roller-door", Shutters());
        yield return ("abilities/over-here", Tuba(0.7, (0, 53, 0.16), (0.2, 58, 0.44)).Finish(0.45, 0.1));
        // The three notes all start at 0 and form a chord; in the call above they follow each
        // other.
        yield return ("abilities/foghorn", Tuba(2.4, (0, 34, 1.9), (0, 41, 1.9), (0, 46, 1.9)).Drive(1.8).Room(2, 0.9).Finish(0.6, 0.6));
        yield return ("abilities/tea-break", new Sound(1.3).Noise(t => 0.3 * Swell(0.1, 0.8, 0.2)(t) * (0.7 + 0.3 * Math.Sin(t * 90)), 23).Filter(Pass.Band, t => 900 + 900 * t, 2.5).Add(Bells(0.7, 0.09, 0.12, 96, 93, 98), 0.62, 0.5).Finish(0.6, 0.1));
        // Noise passes for 11 ms in every 37 ms, about 27 bursts a second.
        yield return ("abilities/buddy-line", new Sound(1).Noise(t => t % 0.037 < 0.011 ? Swell(0.05, 0.5, 0.2)(t) : 0, 24).Filter(Pass.Band, t => 500 + 900 * t, 3).Add(Bells(0.7, 0.07, 0.25, 69, 76, 81), 0.28, 0.8).Room(0.8, 0.6).Finish(0.6, 0.1));
        yield return ("abilities/all-hands", new Sound(2).Add(ShipBell()).Add(ShipBell(), 0.22).Add(ShipBell(), 0.62).Add(ShipBell(), 0.84).Room(1.2, 0.5).Finish(0.7, 0.4));
        // The noise sets in at 0.24 s; subtracting that from t lets its fall begin at full
        // strength there.
        yield return ("abilities/wet-floor", new Sound(0.6).Tone(t => 900 + 2600 * t * t, t => 0.4 * Swell(0.02, 0.22, 0.08)(t), Triangle).Noise(t => t > 0.24 ? Fall(0.08)(t - 0.24) : 0, 25).Filter(Pass.Low, 4200).Finish(0.6, 0.05));
        yield return ("abilities/no-paperwork", new Sound(0.7).Noise(t => Swell(0.02, 0.5, 0.06)(t) * (0.4 + 0.6 * Math.Abs(Math.Sin(t * 97))), 26).Filter(Pass.Band, t => 1100 + 1500 * t, 1).Finish(0.5, 0.1));
        // Min holds the filter near 450 from 1.6 s on; without it, the sine would pull it down to
        // about 100 at 1.8 s.
        yield return ("abilities/furnace-door", new Sound(1.8).Add(RobotSounds.Clang(0.8, 130), 0, 0.9).Noise(t => Swell(0.5, 1.8, 0.7)(t - 0.1), 27).Filter(Pass.Low, t => 500 + 900 * Math.Sin(Math.Min(t, 1.6) * 2)).Drive(1.8).Room(1, 0.4).Finish(0.55, 0.4));
        yield return ("abilities/burst", new Sound(1.2).Noise(Fall(0.2, 2), 28).Filter(Pass.Low, Glide(4600, 300, 0.2)).Tone(Glide(140, 40, 0.1), Fall(0.25)).Drive(2.4).Room(0.9, 0.4).Finish(0.55, 0.3));
        yield return ("abilities/streak", Bells(1.5, 0.06, 0.35, 76, 79, 83, 88, 91).Add(Tuba(0.9, (0, 52, 0.2), (0.2, 59, 0.5)), 0, 0.5).Room(1.1, 0.8).Finish(0.7, 0.3));
    }

    private static Sound Launch()
    {
        var sound = new Sound(1.9);
        // Eight overlapping launches, 0.09 s apart: the last starts at 0.63 s and ends at 1.63 s,
        // within the 1.9 s.
        for (var i = 0; i < 8; i++)
            sound.Add(new Sound(1).Noise(Swell(0.05, 0.9, 0.7), 30 + i).Filter(Pass.Band, t => 500 + 2200 * t, 1.1).Tone(t => 240 + 420 * t, Swell(0.05, 0.7, 0.5, 0.2), Saw), i * 0.09, 0.6);
        return sound.Add(Hit(2), 0, 1.12).Drive(1.3).Finish(0.5, 0.3);
    }

    /// <summary>A roller door that rattles down and locks.</summary>
    private static Sound Shutters() => new Sound(1.1)
        .Noise(t => t < 0.55 && t % (0.05 - 0.035 * t) < 0.012 ? 1 : 0, 31).Filter(Pass.Band, t => 1500 - 900 * t, 1.5)
        .Add(RobotSounds.Clang(0.5, 190), 0.55, 1.2).Room(0.7, 0.4).Finish(0.8, 0.2);

    /// <summary>
    /// The upper tones lie slightly off 2 and 3 times the lowest, which sounds like metal rather
    /// than a pure note, and they fade sooner.
    /// </summary>
    private static Sound ShipBell() => new Sound(1.1).Tone(At(880), Fall(0.35, 0.6)).Tone(At(880 * 2.01), Fall(0.22, 0.4)).Tone(At(880 * 2.98), Fall(0.12, 0.3)).Noise(Fall(0.003, 0.3), 3);

    /// <summary>Low brass.</summary>
    /// <param name="notes">The time, the number of the piano key and the length of each note.</param>
    internal static Sound Tuba(double length, params ReadOnlySpan<(double At, int Key, double Length)> notes)
    {
        var sound = new Sound(length);
        foreach (var (at, key, held) in notes)
        {
            var pitch = Key(key);
            // Each note starts 6 % flat and is within 0.3 % of its pitch after 0.1 s. Its filter
            // opens from 3 to 7 times the pitch in the first 83 ms, and the extra 0.12 s leaves
            // room for the fade.
            sound.Add(new Sound(held + 0.12).Tone(t => pitch * (1 - 0.06 * Math.Exp(-t * 30)), Swell(0.035, held + 0.1, 0.1), Saw).Tone(At(pitch), Swell(0.03, held + 0.1, 0.1, 0.6), Triangle)
                .Filter(Pass.Low, t => pitch * (3 + 4 * Math.Min(t * 12, 1)), 0.9), at);
        }

        return sound;
    }
}
