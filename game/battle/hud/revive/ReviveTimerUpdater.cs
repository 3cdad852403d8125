/*
 * Displays a countdown as whole seconds and as a shrinking image, and passes its end on through
 * TimerElapsed. The timer's ticks update the number, while the image follows in each frame and so
 * moves smoothly.
 */
using System.Globalization;

namespace Vortane.Core.UI.Battle.RevivePanel;

/// <summary>Shows the remaining time to decide.</summary>
public sealed class ReviveTimerUpdater : SceneComponent
{
    [Authored, Fill(From.Own)] private TimerComponent _timer = null!;
    [Authored] private Text _timerText = null!;
    [Authored] private Image _timerProgressImage = null!;

    public event Action? TimerElapsed;

    public void PauseTimer() => _timer.Pause();

    public void ContinueTimer() => _timer.Continue();

    public void SetSeconds(float seconds) => _timer.Seconds = seconds;

    protected override void WhenCreated()
    {
        _timer.Ticked.Add(ShowSeconds);
        _timer.Elapsed.Add(() => TimerElapsed?.Invoke());
    }

    /// <summary>Starts the timer again, which has switched itself off at the end of the last countdown.</summary>
    protected override void WhenEnabled()
    {
        if (!_timer.IsEnabled)
            _timer.Enable();
    }

    /// <summary>
    /// With 2.5 of 10 seconds left, the fill is 0.25.
    /// </summary>
    protected override void Frame() => _timerProgressImage.Fill = (float)(_timer.Left / _timer.Interval);

    /// <summary>
    /// Rounds up, so 4.2 seconds read "5" and "0" appears only when no time is left; a negative
    /// rest also gives "0".
    /// </summary>
    private void ShowSeconds() => _timerText.Content = Math.Ceiling(Math.Max(_timer.Left.TotalSeconds, 0)).ToString(CultureInfo.InvariantCulture);
}
