namespace Engine.Desktop;

/// <summary>
/// Finds out what the machine can draw. It begins with what the card's name promises, goes down as soon as frames come
/// late, and up where there is plenty of time, as in menus. A level that was too much is tried again ever more rarely.
/// </summary>
internal sealed class QualityChoice(string card)
{
    private static readonly Quality[] Levels = [Quality.Low, Quality.Medium, Quality.High];
    private static readonly string[] SoftwareNames = ["llvmpipe", "softpipe", "swrast", "software", "basic render"];

    /// <summary>Seconds after which there is an opinion.</summary>
    private const float Probe = 0.7f;

    private const float Slow = 1 / 30f, Quick = 1 / 90f;

    private int _level = Array.Exists(SoftwareNames, name => card.Contains(name, StringComparison.OrdinalIgnoreCase)) ? 0 : 2;
    private float _seconds, _rest;
    private float _patience = 5;
    private int _frames;

    public Quality Current => Levels[_level];

    /// <param name="busy">Seconds that the last frame has taken, without waiting for the next one.</param>
    public void Note(float busy)
    {
        // A single long frame is a scene that loads.
        _seconds += MathF.Min(busy, 0.1f);
        _rest -= busy;
        _frames++;
        if (_seconds < Probe && _frames < 60)
            return;
        var mean = _seconds / _frames;
        (_seconds, _frames) = (0, 0);
        if (mean > Slow && _level > 0)
        {
            _level--;
            _rest = _patience;
            _patience *= 2;
        }
        else if (mean < Quick && _rest <= 0 && _level < Levels.Length - 1)
        {
            _level++;
        }
    }
}
