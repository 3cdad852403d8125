namespace Bench;

/// <summary>The perceived loudness of a recording in LUFS, as broadcasters measure it (ITU-R BS.1770): films have -23, songs -14.</summary>
internal static class Loudness
{
    public const int Rate = 44100;

    private const int Block = Rate * 2 / 5, Step = Block / 4;

    /// <param name="samples">Left and right samples alternate.</param>
    public static double Of(IReadOnlyList<float> samples)
    {
        var power = new double[samples.Count / 2 + 1];
        for (var channel = 0; channel < 2; channel++)
        {
            // The head amplifies high frequencies, and the ear ignores low ones.
            var (head, ear) = (Filter(1681.974, 0.7071752, 1.584865, 1.258720), Filter(38.13547, 0.5003270, 1, 0, isLowCut: true));
            for (var i = 0; i < power.Length - 1; i++)
                power[i + 1] += Math.Pow(ear(head(samples[i * 2 + channel])), 2);
        }

        for (var i = 1; i < power.Length; i++)
            power[i] += power[i - 1];
        var blocks = new List<double>();
        for (var end = Block; end < power.Length; end += Step)
            blocks.Add((power[end] - power[end - Block]) / Block);
        // Pauses don't count, nor do parts that are far quieter than the rest.
        blocks.RemoveAll(block => In(block) < -70);
        var gate = In(blocks.Average()) - 10;
        return In(blocks.Where(block => In(block) > gate).Average());

        static double In(double mean) => -0.691 + 10 * Math.Log10(mean + 1e-12);
    }

    private static Func<double, double> Filter(double pitch, double sharpness, double high, double middle, bool isLowCut = false)
    {
        var k = Math.Tan(Math.PI * pitch / Rate);
        var scale = 1 + k / sharpness + k * k;
        var (b0, b1, b2) = isLowCut ? (1, -2, 1) : ((high + middle * k / sharpness + k * k) / scale, 2 * (k * k - high) / scale, (high - middle * k / sharpness + k * k) / scale);
        var (a1, a2) = (2 * (k * k - 1) / scale, (1 - k / sharpness + k * k) / scale);
        double first = 0, second = 0;
        return sample =>
        {
            var result = b0 * sample + first;
            first = b1 * sample - a1 * result + second;
            second = b2 * sample - a2 * result;
            return result;
        };
    }
}
