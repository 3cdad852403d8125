namespace Engine.Desktop;

/// <summary>
/// Adapts the quality to the speed of the machine. It starts according to the name of the graphics card, decreases if
/// most frames take too long, and increases if there is plenty of time, as in menus. A level that was too slow is tried
/// again less and less often.
/// </summary>
internal sealed class QualityChoice(string card)
{
    private const float Slow = 1 / 60f, Quick = 1 / 90f;

    /// <summary>No screen keeps a frame waiting for so long. Some cards don't tell how long they have worked.</summary>
    private const float FarTooSlow = 1 / 15f;

    /// <summary>The frames and seconds that are measured before each decision.</summary>
    private const int ProbeFrames = 15;

    private const float ProbeSeconds = 0.6f;

    private static readonly Quality[] Levels = [Quality.Low, Quality.Medium, Quality.High];
    private static readonly string[] SoftwareNames = ["llvmpipe", "softpipe", "swrast", "software", "basic render"];

    private int _level = Array.Exists(SoftwareNames, name => card.Contains(name, StringComparison.OrdinalIgnoreCase)) ? 0 : 2;
    private int _frames, _slow, _quick;
    private float _seconds, _rest;
    private float _patience = 5;

    public Quality Current => Levels[_level];

    /// <param name="shown">The seconds from the start of drawing the last frame until it was on the screen.</param>
    /// <param name="work">The part of these seconds that was work. The rest was waiting for the screen.</param>
    public void Note(float shown, float work)
    {
        _seconds += shown;
        _rest -= shown;
        _frames++;
        _slow += work > Slow || shown > FarTooSlow ? 1 : 0;
        _quick += work < Quick ? 1 : 0;
        if (_frames < ProbeFrames || _seconds < ProbeSeconds)
            return;
        // Single long frames are pictures and letters that come up for the first time.
        if (_slow > _frames * 0.6f && _level > 0)
        {
            _level--;
            _rest = _patience;
            _patience *= 2;
        }
        else if (_quick > _frames * 0.9f && _rest <= 0 && _level < Levels.Length - 1)
        {
            _level++;
        }

        _frames = _slow = _quick = 0;
        _seconds = 0;
    }
}
