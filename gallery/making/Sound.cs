namespace Gallery.Making;

/// <summary>A piece of sound in one channel, and what can be done to it. Times are seconds, pitches hertz.</summary>
internal sealed class Sound(double seconds)
{
    public const int Rate = 44100;

    public readonly float[] Samples = new float[(int)(seconds * Rate)];

    public double Length => (double)Samples.Length / Rate;

    /// <summary>Adds a wave that is worked out from the time.</summary>
    public Sound Add(Func<double, double> wave)
    {
        for (var i = 0; i < Samples.Length; i++)
            Samples[i] += (float)wave((double)i / Rate);
        return this;
    }

    /// <summary>Adds another sound from a moment on; what reaches beyond the end begins at the start again, as loops need it.</summary>
    public Sound Add(Sound other, double at = 0, double gain = 1, bool wraps = false)
    {
        var start = (int)(at * Rate);
        for (var i = 0; i < other.Samples.Length; i++)
        {
            var place = start + i;
            if (place >= Samples.Length)
            {
                if (!wraps)
                    break;
                place %= Samples.Length;
            }

            Samples[place] += other.Samples[i] * (float)gain;
        }

        return this;
    }

    /// <summary>A tone whose pitch may glide; the phase runs through, so nothing clicks.</summary>
    public Sound Tone(Func<double, double> pitch, Func<double, double> gain, Func<double, double>? shape = null)
    {
        shape ??= Waves.Sine;
        var phase = 0.0;
        // Waves with edges hold pitches that no recording can; looked at several times a sample, most of them cancel out.
        var looks = shape == Waves.Saw || shape == Waves.Square ? 4 : 1;
        return Add(time =>
        {
            var step = pitch(time) / Rate / looks;
            var sum = 0.0;
            for (var i = 0; i < looks; i++)
                sum += shape(phase += step);
            return sum / looks * gain(time);
        });
    }

    public Sound Noise(Func<double, double> gain, int seed = 1)
    {
        var random = new Random(seed);
        return Add(time => (random.NextDouble() * 2 - 1) * gain(time));
    }

    /// <summary>Lets through what lies around a pitch, below or above it; the pitch may move.</summary>
    /// <param name="sharpness">0.5 is gentle, 5 rings.</param>
    public Sound Filter(Pass pass, Func<double, double> pitch, double sharpness = 0.7)
    {
        double low = 0, band = 0;
        for (var i = 0; i < Samples.Length; i++)
        {
            // A state variable filter, in the form that stays stable at every pitch.
            var g = Math.Tan(Math.PI * Math.Min(pitch((double)i / Rate) / Rate, 0.45));
            var k = 1 / sharpness;
            var high = (Samples[i] - (k + g) * band - low) / (1 + g * (g + k));
            var newBand = band + g * high;
            var newLow = low + g * newBand;
            band = newBand + g * high;
            low = newLow + g * newBand;
            Samples[i] = (float)(pass switch { Pass.Low => newLow, Pass.High => high, _ => newBand * k });
        }

        return this;
    }

    public Sound Filter(Pass pass, double pitch, double sharpness = 0.7) => Filter(pass, _ => pitch, sharpness);

    /// <summary>Presses the peaks flat: louder and dirtier.</summary>
    public Sound Drive(double amount)
    {
        for (var i = 0; i < Samples.Length; i++)
            Samples[i] = (float)Math.Tanh(Samples[i] * amount);
        return this;
    }

    /// <summary>A room around it: comb filters whose echoes get duller, then two that blur them.</summary>
    public Sound Room(double seconds, double amount, bool wraps = false)
    {
        var wet = new float[Samples.Length];
        // A loop hears the end of its own last round.
        var from = wraps ? -Samples.Length : 0;
        foreach (var delay in (int[])[1557, 1617, 1491, 1422, 1277, 1356])
        {
            var feedback = Math.Pow(0.001, delay / (seconds * Rate));
            var line = new double[delay];
            var dull = 0.0;
            for (var i = from; i < Samples.Length; i++)
            {
                var place = (i + Samples.Length) % delay;
                var echo = line[place];
                dull += (echo - dull) * 0.6;
                line[place] = Samples[i < 0 ? i + Samples.Length : i] + dull * feedback;
                if (i >= 0)
                    wet[i] += (float)(echo / 6);
            }
        }

        foreach (var delay in (int[])[225, 556])
        {
            var line = new double[delay];
            for (var i = from; i < wet.Length; i++)
            {
                var place = (i + wet.Length) % delay;
                var (echo, dry) = (line[place], wet[i < 0 ? i + wet.Length : i]);
                line[place] = dry + echo * 0.5;
                if (i >= 0)
                    wet[i] = (float)(echo - dry * 0.5);
            }
        }

        for (var i = 0; i < wet.Length; i++)
            Samples[i] += wet[i] * (float)amount;
        return this;
    }

    /// <summary>
    /// Makes its loudest moment as loud as others of the same number, and lets it end in silence. Loud is what an ear hears
    /// so within a twentieth of a second: a click needs a higher peak for it than a hum, and low tones need more than high ones.
    /// </summary>
    public Sound Finish(double loudness = 0.9, double fade = 0.01)
    {
        Filter(Pass.High, 25); // Slower than any tone is only a push at the loudspeaker.
        var heard = new Sound(Length).Add(this).Filter(Pass.High, 180, 0.5).Loudest(0.05);
        var gain = Math.Min(0.4 * loudness / heard, 0.95 / Samples.Max(Math.Abs));
        var last = (int)(fade * Rate);
        for (var i = 0; i < Samples.Length; i++)
            Samples[i] *= (float)(gain * Math.Min(1, last == 0 ? 1 : (double)(Samples.Length - i) / last));
        return this;
    }

    /// <summary>The strength of the strongest stretch of so many seconds.</summary>
    private double Loudest(double seconds)
    {
        var length = Math.Min((int)(seconds * Rate), Samples.Length);
        double sum = 0, most = 0;
        for (var i = 0; i < Samples.Length; i++)
        {
            sum += Samples[i] * Samples[i] - (i < length ? 0 : Samples[i - length] * Samples[i - length]);
            most = Math.Max(most, sum);
        }

        return Math.Sqrt(most / length);
    }
}
