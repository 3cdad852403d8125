namespace Gallery.Making;

/// <summary>The part of an instrument from one bar to another, while its loudness changes from one gain to the other.</summary>
/// <param name="Figures">
/// One or more bars, separated by '|' and repeated in turn. Every character is a sixteenth: '.' continues the last note,
/// 'x' is a note, 'o' a soft one, a digit a voice of the chord; for the bass 1, 5 and 8 are root, fifth and octave, and
/// '&gt;' leads to the next root.
/// </param>
internal sealed record Line(int From, int To, double Gain, double GainAtEnd, string Figures);
