using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>
/// Tells how long frames take to draw: until they are shown, and how much of that was work. The rest is spent waiting
/// for the screen, which shows no more than so many pictures a second.
/// </summary>
internal sealed class FrameTimer(OpenGl gl, QualityChoice choice)
{
    private readonly uint[] _cardTimers = [gl.NewTimer(), gl.NewTimer()];
    private int _frames;
    private long _start;
    private float _telling;
    private bool _isDrawn;

    public void Begin()
    {
        _start = Stopwatch.GetTimestamp();
        gl.BeginTimer(_cardTimers[_frames % 2]);
    }

    public void End()
    {
        gl.EndTimer();
        _telling = Elapsed;
        _frames++;
        _isDrawn = true;
    }

    /// <summary>Call it when the frame is on the screen; without one, as in a minimised window, there is nothing to tell.</summary>
    public void Shown()
    {
        if (!_isDrawn)
            return;
        _isDrawn = false;
        var shown = Elapsed;
        // The card may be at this frame still; the one before took as long.
        var work = _frames < 2 ? shown : MathF.Min(shown, _telling + gl.ReadTimer(_cardTimers[_frames % 2]));
        choice.Note(shown, work);
    }

    private float Elapsed => (float)Stopwatch.GetElapsedTime(_start).TotalSeconds;
}
