namespace Vortane.Core.UI.Screens;

/// <summary>
/// Gives the player something to read while waiting. A very short wait shows nothing, and a text that could not be read
/// to its end is shown again the next time.
/// </summary>
public sealed class UILoadingTip : SceneComponent
{
    [Authored] private LocalText _text = null!;
    [Authored] private Term[] _tips = [];
    [Authored, Fill(From.Own)] private CanvasGroup _group = null!;

    /// <summary>Seconds of waiting before it appears.</summary>
    [Authored] private float _delay = 1;

    /// <summary>Seconds that it takes to read one.</summary>
    [Authored] private float _readingTime = 4;

    protected override void WhenCreated()
    {
        var reading = World.Slot<Reading>();
        if (reading.Tip < 0 || reading.Seconds >= _readingTime)
        {
            reading.Tip = World.Sparks.Range(0, _tips.Length);
            reading.Seconds = 0;
        }

        _text.Term = _tips[reading.Tip % _tips.Length];
        _group.Alpha = 0;
        _group.FadeTo(1, 0.4f).Delayed(_delay).Unscaled();
    }

    protected override void Frame()
    {
        if (_group.Alpha > 0.5f)
            World.Slot<Reading>().Seconds += World.Clock.RealDelta;
    }

    private sealed class Reading
    {
        public int Tip = -1;
        public float Seconds;
    }
}
