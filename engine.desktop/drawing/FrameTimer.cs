using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>
/// Measures how long it takes until frames are shown, and how much of that is work. The rest is waiting for the screen.
/// </summary>
internal sealed class FrameTimer(OpenGl gl, QualityChoice choice)
{
    // Two take turns, so that the program never waits for the card: it may still be at the last frame.
    private readonly uint[] _cardTimers = [gl.NewTimer(), gl.NewTimer()];
    private int _frames;
    private long _start;
    private float _commands;

    public void Begin()
    {
        _start = Stopwatch.GetTimestamp();
        gl.BeginTimer(_cardTimers[_frames % 2]);
    }

    public void End()
    {
        gl.EndTimer();
        _commands = Elapsed;
        _frames++;
    }

    /// <summary>Call it when the frame is on the screen.</summary>
    public void Shown()
    {
        var shown = Elapsed;
        // The card's time is that of the frame before, which took about as long.
        var work = _frames < 2 ? shown : MathF.Min(shown, _commands + gl.ReadTimer(_cardTimers[_frames % 2]));
        choice.Note(shown, work);
    }

    private float Elapsed => (float)Stopwatch.GetElapsedTime(_start).TotalSeconds;
}
