namespace Gallery.Making;

/// <summary>A sound with one channel, and operations that change it. Times are in seconds, pitches in hertz.</summary>
internal sealed class Sound(double seconds)
{
    public const int Rate = 44100;

    public readonly float[] Samples = new float[(int)(seconds * Rate)];

    public double Length => (double)Samples.Length / Rate;

    /// <summary>Adds a wave that is calculated from the time.</summary>
    public Sound Add(Func<double, double> wave)
    {
        for (var i = 0; i < Samples.Length; i++)
            Samples[i] += (float)wave((double)i / Rate);
        return this;
    }

    /// <summary>Adds another sound at a time.</summary>
    /// <param name="wraps">For loops: the part beyond the end continues at the beginning.</param>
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

    /// <summary>Adds a tone. Its pitch can change over time; the phase is continuous, so that there are no clicks.</summary>
    public Sound Tone(Func<double, double> pitch, Func<double, double> gain, Func<double, double>? shape = null)
    {
        shape ??= Waves.Sine;
        var phase = 0.0;
        // Waves with edges contain pitches too high for the sample rate, which would be heard as wrong tones. Oversampling removes most of them.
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

    /// <summary>Only keeps the frequencies around, below or above a pitch, which can change over time.</summary>
    /// <param name="sharpness">0.5 is gentle, 5 resonates.</param>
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

    /// <summary>Distorts the sound by flattening its peaks, which also makes it louder.</summary>
    public Sound Drive(double amount)
    {
        for (var i = 0; i < Samples.Length; i++)
            Samples[i] = (float)Math.Tanh(Samples[i] * amount);
        return this;
    }

    /// <summary>Adds the echo of a room: comb filters whose echoes get duller, then two all-pass filters that blur them.</summary>
    public Sound Room(double seconds, double amount, bool wraps = false)
    {
        var wet = new float[Samples.Length];
        // The beginning of a loop contains the echoes of its end.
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
    /// Scales the sound so that its loudest moment matches all others with the same number, and fades out its end. Loudness
    /// is measured over a twentieth of a second and without low tones, as ears do: a click needs a higher peak than a hum.
    /// </summary>
    public Sound Finish(double loudness = 0.9, double fade = 0.01)
    {
        Filter(Pass.High, 25); // Removes frequencies that can't be heard and only move the loudspeaker.
        var heard = new Sound(Length).Add(this).Filter(Pass.High, 180, 0.5).Loudest(0.05);
        var gain = Math.Min(0.4 * loudness / heard, 0.95 / Samples.Max(Math.Abs));
        var last = (int)(fade * Rate);
        for (var i = 0; i < Samples.Length; i++)
            Samples[i] *= (float)(gain * Math.Min(1, last == 0 ? 1 : (double)(Samples.Length - i) / last));
        return this;
    }

    /// <summary>The loudness of the loudest part of this length.</summary>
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
