using static Gallery.Making.Effects;
using static Gallery.Making.Waves;

namespace Gallery.Making;

/// <summary>One sound for each robot, so that it is known before it is seen.</summary>
internal static class RobotSounds
{
    public static IEnumerable<(string Name, Sound Sound)> All()
    {
        yield return ("robots/picker", Clicks(0.5, 0.045, 2600).Finish(0.55));
        yield return ("robots/riveter", new Sound(0.3).Tone(Glide(620, 210, 0.02), Fall(0.05), Triangle).Noise(Fall(0.004, 0.8), 4).Add(Hit(0), 0.01, 0.5).Room(0.3, 0.4).Finish(0.75));
        // It rises for as long as the beam follows somebody: what stands still at the end has three seconds to hide.
        yield return ("robots/surveyor", new Sound(3.5).Tone(t => 130 + 210 * t + 6 * Math.Sin(t * 50), Swell(0.3, 3.5, 0.1, 0.5), Triangle).Tone(t => 2 * (130 + 210 * t), Swell(1.5, 3.5, 0.1, 0.25)).Filter(Pass.Low, t => 500 + 900 * t, 1.5).Finish(0.5, 0.04));
        yield return ("robots/hopper", Spring(0.75, 190, 620));
        yield return ("robots/welder", new Sound(1.1).Noise(t => Swell(0.04, 1.1, 0.3)(t) * (0.7 + 0.5 * Math.Sin(t * 190) * Math.Sin(t * 31)), 12).Filter(Pass.High, 2400).Tone(At(118), Swell(0.05, 1.1, 0.3, 0.14), Square).Finish(0.45));
        yield return ("robots/sweeper", Vacuum());
        yield return ("robots/inspector", Stamp(0.5));
        yield return ("robots/hauler", new Sound(1.4).Tone(t => 46 + 26 * Math.Min(t * 1.6, 1) + 4 * Math.Sin(t * 60), Swell(0.12, 1.4, 0.5), Saw).Tone(t => 92 + 52 * Math.Min(t * 1.6, 1), Swell(0.12, 1.4, 0.5, 0.4), Square)
            .Noise(t => t % 0.045 < 0.012 ? 0.6 * Swell(0.1, 1.4, 0.5)(t) : 0, 5).Filter(Pass.Low, t => 420 + 700 * Math.Min(t, 1)).Drive(2.2).Finish(0.8, 0.2));
        yield return ("robots/foreman", Whistle(0.9, 2350, 0.28, 0.55));
        yield return ("robots/gantry", new Sound(2.2).Tone(t => 74 + 9 * Math.Sin(t * 3.1), Swell(0.5, 2.2, 0.8), Saw).Tone(t => 611 + 130 * Math.Sin(t * 2.2), t => 0.16 * Swell(0.4, 2, 0.8)(t) * (0.5 + 0.5 * Math.Sin(t * 83)), Saw)
            .Filter(Pass.Band, t => 320 + 420 * Math.Sin(t * 1.5), 1.4).Drive(2).Room(1.4, 0.8).Finish(0.8, 0.4));
        // He clears his throat, which is made of pipes.
        yield return ("robots/harbourmaster", new Sound(1.6).Tone(t => t < 0.45 ? 98 - 30 * t : 74 - 14 * (t - 0.55), t => Swell(0.04, 0.42, 0.16)(t) + 1.2 * Swell(0.08, 1.5, 0.6)(t - 0.55), Saw)
            .Noise(t => 0.5 * (Swell(0.03, 0.4, 0.2)(t) + Swell(0.05, 1.1, 0.4)(t - 0.55)), 8).Filter(Pass.Low, t => 700 + 260 * Math.Sin(t * 31), 1.3).Drive(1.8).Room(1.2, 0.7).Finish(0.85, 0.3));

        yield return ("robots/hook", new Sound(1).Noise(Swell(0.3, 0.62, 0.2), 3).Filter(Pass.Band, t => 240 + 1500 * t, 1.2).Add(Clang(0.7, 210), 0.34, 0.8).Finish(0.85));
        yield return ("robots/freight", new Sound(2).Tone(Glide(920, 240, 0.7), t => t < 1.35 ? 0.2 * t : 0).Add(Effects.Explosion(), 1.35, 0.8).Add(Clang(0.64, 150), 1.35, 0.9).Finish(0.9, 0.3));
        yield return ("robots/bigStamp", new Sound(1.4).Add(Stamp(0.7)).Add(Clang(1.2, 96), 0.12, 0.5).Tone(Glide(90, 34, 0.1), Fall(0.3)).Drive(1.5).Room(1, 0.6).Finish(0.95, 0.3));
        yield return ("robots/clock", Ticking());
        yield return ("robots/seal", new Sound(0.9).Noise(t => Swell(0.05, 0.5, 0.1, 0.7)(t) * (t % 0.03 < 0.02 ? 1 : 0.3), 6).Filter(Pass.Band, t => 1500 + 2200 * t, 1).Add(Stamp(0.4), 0.48).Finish(0.7));
        yield return ("robots/landing", new Sound(0.9).Tone(Glide(130, 36, 0.06), Fall(0.16)).Noise(Fall(0.08, 1.5), 9).Filter(Pass.Low, Glide(1900, 200, 0.1)).Drive(2).Add(Spring(0.5, 320, 140), 0.1, 0.25).Room(0.7, 0.4).Finish(0.9, 0.2));
    }

    private static Sound Clicks(double length, double gap, double pitch) => new Sound(length)
        .Noise(t => t < length - 0.1 && t % gap < 0.004 ? 1 - 0.4 * (t / gap % 2) : 0, 2).Filter(Pass.Band, t => pitch * (1 + 0.3 * Math.Sin(t * 40)), 5);

    /// <summary>"Boing": a pitch that leaps and shivers.</summary>
    private static Sound Spring(double length, double from, double to) => new Sound(length)
        .Tone(t => from + (to - from) * Math.Min(t * 3.4, 1) + 60 * Math.Exp(-t * 5) * Math.Sin(t * 130), Fall(length * 0.3), Triangle)
        .Tone(t => 2.7 * (from + (to - from) * Math.Min(t * 3.4, 1)), Fall(length * 0.12, 0.3)).Room(0.4, 0.3).Finish(0.7, 0.1);

    /// <summary>A loop: its last half second fades out over its first.</summary>
    private static Sound Vacuum()
    {
        Func<double, double> Held(double gain) => Swell(0.5, 2.5, 0.5, gain);
        var hum = new Sound(2.5).Tone(t => 220 + 3 * Math.Sin(t * Math.PI * 2), Held(0.25), Saw).Tone(At(110), Held(0.3), Triangle).Noise(Held(0.5), 7);
        return new Sound(2).Add(hum.Filter(Pass.Band, t => 900 + 160 * Math.Sin(t * Math.PI * 2), 0.8), wraps: true).Finish(0.25, 0);
    }

    private static Sound Stamp(double length) => new Sound(length)
        .Tone(Glide(170, 62, 0.03), Fall(0.06)).Noise(Fall(0.012, 1.6), 11).Filter(Pass.Low, Glide(3800, 500, 0.04)).Drive(1.8).Add(new Sound(0.12).Noise(Fall(0.03, 0.2), 3).Filter(Pass.High, 3000), 0.1).Finish(0.8);

    private static Sound Ticking()
    {
        var sound = new Sound(1.8);
        for (var i = 0; i < 4; i++)
            sound.Add(new Sound(0.08).Noise(Fall(0.005), i).Filter(Pass.Band, i % 2 == 0 ? 2100 : 1500, 5), i * 0.22);
        return sound.Add(Bells(0.9, 0, 0.28, 81), 0.9, 0.8).Finish(0.6, 0.1);
    }

    /// <summary>Iron on iron: partials that do not fit each other.</summary>
    internal static Sound Clang(double length, double pitch)
    {
        var sound = new Sound(length).Noise(Fall(0.006), 5);
        foreach (var (part, gain) in ((double, double)[])[(1, 1), (1.53, 0.7), (2.41, 0.6), (3.17, 0.4), (4.6, 0.3), (6.2, 0.2)])
            sound.Tone(At(pitch * part), Fall(length * 0.4 / Math.Sqrt(part), gain * 0.4));
        return sound;
    }

    /// <summary>With a pea in it.</summary>
    internal static Sound Whistle(double length, double pitch, params ReadOnlySpan<double> stops)
    {
        var (first, second) = (stops[0], stops[1]);
        return new Sound(length)
            .Tone(t => pitch + 90 * Math.Sin(t * 230), t => (t < first || t > first + 0.07 ? 1 : 0) * Swell(0.02, second + first, 0.08)(t) * (0.75 + 0.25 * Math.Sin(t * 230)))
            .Noise(t => 0.08 * Swell(0.02, second + first, 0.08)(t), 2).Room(0.6, 0.5).Finish(0.5, 0.1);
    }
}
