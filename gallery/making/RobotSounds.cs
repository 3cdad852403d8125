using static Gallery.Making.Effects;
using static Gallery.Making.Waves;

namespace Gallery.Making;

/// <summary>A sound for each robot, so that players recognise it before they see it.</summary>
internal static class RobotSounds
{
    public static IEnumerable<(string Name, Sound Sound)> All()
    {
        yield return ("robots/picker", Clicks(0.5, 0.045, 1100).Finish(0.5));
        for (var i = 0; i < 3; i++)
            yield return ($"robots/riveter{i + 1}", Tock(i));
        // Rises while the beam follows a hero, which takes three seconds.
        yield return ("robots/surveyor", new Sound(3.5).Tone(t => 130 + 210 * t + 6 * Math.Sin(t * 50), Swell(0.3, 3.5, 0.1, 0.5), Triangle).Tone(t => 2 * (130 + 210 * t), Swell(1.5, 3.5, 0.1, 0.25)).Filter(Pass.Low, t => 500 + 900 * t, 1.5).Finish(0.5, 0.04));
        yield return ("robots/hopper", Spring(0.75, 190, 620));
        yield return ("robots/welder", new Sound(0.7).Noise(t => Swell(0.03, 0.7, 0.4)(t) * (0.7 + 0.5 * Math.Sin(t * 190) * Math.Sin(t * 31)), 12).Filter(Pass.Band, Glide(1900, 800, 0.2), 0.7).Tone(At(118), Swell(0.05, 0.7, 0.3, 0.14), Square).Finish(0.4, 0.1));
        yield return ("robots/sweeper", Vacuum());
        yield return ("robots/inspector", Stamp(0.5));
        yield return ("robots/hauler", new Sound(1.4).Tone(t => 46 + 26 * Math.Min(t * 1.6, 1) + 4 * Math.Sin(t * 60), Swell(0.12, 1.4, 0.5), Saw).Tone(t => 92 + 52 * Math.Min(t * 1.6, 1), Swell(0.12, 1.4, 0.5, 0.4), Square)
            .Noise(t => t % 0.045 < 0.012 ? 0.6 * Swell(0.1, 1.4, 0.5)(t) : 0, 5).Filter(Pass.Low, t => 420 + 700 * Math.Min(t, 1)).Drive(2.2).Finish(0.3, 0.2));
        yield return ("robots/foreman", Whistle(0.6, 1480, 0.12, 0.24));

        // Bosses must be heard above everything else: their sounds are mostly between 500 and 1000 hertz, where shots, hits and music have little.
        // Each sound starts with the warning and strikes with the attack: the hook after 1.2 s, the sweep after 1.15, freight after 1.4, a seal after 1.
        yield return ("robots/gantry", Groan(1.2, 0.45, 520, 760).Add(Clang(0.45, 196).Finish(0.7, 0.1), 1.2));
        // The Harbourmaster clears his throat, which is made of pipes.
        yield return ("robots/harbourmaster", new Sound(1.2).Add(Pipe(0.3, 660)).Add(Pipe(0.6, 560), 0.36).Room(0.8, 0.4).Finish(0.85, 0.2));
        yield return ("robots/hook", Groan(1.15, 0.7, 430, 980).Add(Clang(0.7, 210).Finish(0.7, 0.1), 1.15));
        yield return ("robots/freight", new Sound(2.2).Tone(Glide(1250, 420, 0.7), t => t < 1.4 ? 0.35 * Math.Min(t * 2, 1) : 0).Add(Effects.Explosion(), 1.4, 1.25).Add(Clang(0.7, 150), 1.4, 0.9).Finish(0.9, 0.3));
        yield return ("robots/seal", Groan(1, 0.4, 880, 620).Add(Stamp(0.4), 1));
        yield return ("robots/big-stamp", new Sound(1.4).Add(Stamp(0.7)).Add(Clang(1.3, 330), 0.03, 1.2).Tone(Glide(120, 52, 0.1), Fall(0.15, 0.5)).Drive(1.5).Room(1, 0.5).Finish(0.75, 0.3));
        yield return ("robots/clock", Ticking());
        yield return ("robots/landing", new Sound(0.9).Tone(Glide(150, 52, 0.06), Fall(0.16)).Noise(Fall(0.08, 1.5), 9).Filter(Pass.Low, Glide(1900, 200, 0.1)).Drive(2).Add(Spring(0.5, 320, 140), 0.1, 0.25).Room(0.7, 0.4).Finish(0.5, 0.2));
    }

    /// <summary>Steel under a load, until the moment of the hit.</summary>
    /// <param name="rest">Seconds after the hit, for its echo.</param>
    private static Sound Groan(double blow, double rest, double from, double to)
    {
        Func<double, double> pitch = t => from + (to - from) * t / blow + 14 * Math.Sin(t * 37);
        var held = Swell(0.06, blow, 0.05);
        return new Sound(blow + rest)
            .Tone(pitch, t => held(t) * (0.8 + 0.2 * Math.Sin(t * 210))).Tone(t => pitch(t) * 1.19, t => 0.5 * held(t)).Tone(t => pitch(t) / 4, t => 0.3 * held(t), Saw).Finish(0.55, 0);
    }

    private static Sound Pipe(double length, double pitch) => new Sound(length)
        .Tone(t => pitch * (1 - 0.12 * t), t => Swell(0.04, length, 0.12)(t) * (0.7 + 0.3 * Math.Sin(t * 190)))
        .Tone(t => pitch * (1 - 0.12 * t) / 6, Swell(0.04, length, 0.12, 0.6), Saw).Noise(Swell(0.04, length, 0.12, 0.15), 8).Filter(Pass.Low, 1300);

    /// <summary>The shot of a rivet gun.</summary>
    private static Sound Tock(int variant) => new Sound(0.3)
        .Tone(Glide(620 + 60 * variant, 210 + 15 * variant, 0.02), Fall(0.05), Triangle).Noise(Fall(0.004, 0.8), 4 + variant).Add(Hit(variant), 0.01, 0.5).Room(0.3, 0.4).Finish(0.55);

    private static Sound Clicks(double length, double gap, double pitch) => new Sound(length)
        .Noise(t => t < length - 0.1 && t % gap < 0.004 ? 1 - 0.4 * (t / gap % 2) : 0, 2).Filter(Pass.Band, t => pitch * (1 + 0.3 * Math.Sin(t * 40)), 5);

    /// <summary>"Boing": a pitch that jumps and trembles.</summary>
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

    /// <summary>Iron on iron: overtones that don't harmonise.</summary>
    internal static Sound Clang(double length, double pitch)
    {
        var sound = new Sound(length).Noise(Fall(0.006), 5);
        foreach (var (part, gain) in ((double, double)[])[(1, 1), (1.53, 0.7), (2.41, 0.6), (3.17, 0.4), (4.6, 0.3), (6.2, 0.2)])
            sound.Tone(At(pitch * part), Fall(length * 0.4 / Math.Sqrt(part), gain * 0.4));
        return sound;
    }

    /// <summary>A whistle with a pea in it.</summary>
    internal static Sound Whistle(double length, double pitch, params ReadOnlySpan<double> stops)
    {
        var (first, second) = (stops[0], stops[1]);
        return new Sound(length)
            .Tone(t => pitch + 90 * Math.Sin(t * 230), t => (t < first || t > first + 0.07 ? 1 : 0) * Swell(0.02, second + first, 0.08)(t) * (0.75 + 0.25 * Math.Sin(t * 230)))
            .Noise(t => 0.08 * Swell(0.02, second + first, 0.08)(t), 2).Room(0.6, 0.5).Finish(0.35, 0.1);
    }
}
