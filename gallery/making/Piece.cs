namespace Gallery.Making;

/// <summary>A loop of music. Notes that sound beyond its end continue at the beginning, so that the restart can't be heard.</summary>
internal sealed class Piece
{
    private readonly Sound _left, _right;

    /// <summary>Small random changes of time and loudness, as if the notes were played by hand.</summary>
    private readonly Random _hand = new(1);

    public Piece(double beatsPerMinute, int bars)
    {
        Beat = 60 / beatsPerMinute;
        _left = new Sound(bars * 4 * Beat);
        _right = new Sound(bars * 4 * Beat);
    }

    /// <summary>The length of a beat in seconds.</summary>
    public double Beat { get; }

    /// <summary>The delay of every second sixteenth, as a part of its length.</summary>
    public double Swing { get; init; }

    /// <summary>A new seed for noise; the sequence is the same each time the piece is generated.</summary>
    public int Roll() => _hand.Next();

    /// <param name="side">-1 is all to the left, 1 all to the right.</param>
    /// <param name="echoes">Adds two echoes from alternating sides, each softer than the last.</param>
    public void Play(Sound sound, double beat, double gain, double side = 0, bool echoes = false)
    {
        var angle = (side + 1) * Math.PI / 4;
        _left.Add(sound, beat * Beat, gain * Math.Cos(angle) * Math.Sqrt(2), wraps: true);
        _right.Add(sound, beat * Beat, gain * Math.Sin(angle) * Math.Sqrt(2), wraps: true);
        if (!echoes)
            return;
        Play(sound, beat + 0.75, gain * 0.4, -side * 1.5);
        Play(sound, beat + 1.5, gain * 0.17, side * 1.5);
    }

    /// <summary>Adds the part of one instrument.</summary>
    /// <param name="play">Gets the bar, the character of the figure and the seconds until the next one.</param>
    public void Play(Line[] lines, Func<int, char, double, Sound> play, double side = 0, bool echoes = false)
    {
        foreach (var line in lines)
        {
            var figures = line.Figures.Split('|');
            for (var bar = line.From; bar < line.To; bar++)
            {
                var figure = figures[(bar - line.From) % figures.Length];
                var loudness = line.Gain + (line.GainAtEnd - line.Gain) * (bar - line.From) / Math.Max(line.To - line.From - 1, 1);
                for (var i = 0; i < figure.Length; i++)
                {
                    if (figure[i] == '.')
                        continue;
                    var length = 1;
                    while (i + length < figure.Length && figure[i + length] == '.')
                        length++;
                    var weight = (figure[i] == 'o' ? 0.4 : 1) * (i % 4 == 0 ? 1 : 0.8) * (0.9 + 0.2 * _hand.NextDouble());
                    var beat = bar * 4 + (i + i % 2 * Swing) / 4 + 0.008 * _hand.NextDouble() / Beat;
                    // Instruments that aren't in the middle alternate between the sides.
                    Play(play(bar, figure[i], length * Beat / 4), beat, loudness * weight, i / 2 % 2 == 0 ? side : -side, echoes);
                }
            }
        }
    }

    /// <summary>Adds a melody that starts at a bar.</summary>
    public void Sing(int bar, (double Beat, int Key, double Length)[] melody, Func<int, double, Sound> play, double gain, double side, int higher = 0, bool echoes = true)
    {
        foreach (var (beat, key, length) in melody)
            Play(play(key + higher, length * Beat), bar * 4 + beat + 0.015 * _hand.NextDouble() / Beat, gain * (0.9 + 0.2 * _hand.NextDouble()), side, echoes);
    }

    public Sound[] Finish(double roomSeconds, double room, double peak)
    {
        _left.Room(roomSeconds, room, wraps: true);
        _right.Room(roomSeconds * 1.07, room, wraps: true);
        // One scale for both channels, or sounds would move away from the middle; tanh limits single peaks.
        var loudest = Math.Max(_left.Samples.Max(Math.Abs), _right.Samples.Max(Math.Abs));
        foreach (var channel in (Sound[])[_left, _right])
        {
            for (var i = 0; i < channel.Samples.Length; i++)
                channel.Samples[i] = (float)(peak * Math.Tanh(1.5 * channel.Samples[i] / loudest) / Math.Tanh(1.5));
        }

        return [_left, _right];
    }
}
