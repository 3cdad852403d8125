namespace Gallery.Making;

/// <summary>Wave forms, as functions of their phase; curves of loudness and pitch, as functions of time.</summary>
internal static class Waves
{
    public static double Sine(double phase) => Math.Sin(Math.Tau * phase);

    public static double Saw(double phase) => 2 * (phase - Math.Floor(phase + 0.5));

    public static double Triangle(double phase) => 2 * Math.Abs(Saw(phase)) - 1;

    public static double Square(double phase) => Math.Tanh(6 * Sine(phase));

    /// <summary>Starts at full loudness and fades: after the given seconds a third is left.</summary>
    public static Func<double, double> Fall(double seconds, double gain = 1, double attack = 0.001) =>
        time => gain * Math.Min(time / attack, 1) * Math.Exp(-time / seconds);

    /// <summary>Rises, stays and falls.</summary>
    public static Func<double, double> Swell(double rise, double end, double fall, double gain = 1) =>
        time => gain * Smooth(time / rise) * Smooth((end - time) / fall);

    /// <summary>From one pitch to another, fast at first.</summary>
    public static Func<double, double> Glide(double from, double to, double seconds) =>
        time => to + (from - to) * Math.Exp(-time / seconds);

    public static Func<double, double> At(double value) => _ => value;

    /// <summary>The pitch of a key on a piano, 69 being the A of 440 hertz.</summary>
    public static double Key(double number) => 440 * Math.Pow(2, (number - 69) / 12);

    private static double Smooth(double part)
    {
        part = Math.Clamp(part, 0, 1);
        return part * part * (3 - 2 * part);
    }
}
