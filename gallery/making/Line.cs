namespace Gallery.Making;

/// <summary>What an instrument does from one bar to another, while it grows from one loudness to the next.</summary>
/// <param name="Figures">
/// A bar each, taking turns. Every sign is a sixteenth: '.' lets ring what was before, 'o' is a soft 'x', a digit a voice of the
/// chord; for the bass 1, 5 and 8 are root, fifth and octave, and '&gt;' leads into the next root.
/// </param>
internal sealed record Line(int From, int To, double Gain, double GainAtEnd, string Figures);
