/*
 * Shows the time left as text and asks to be released once it has run out and faded. Indicate
 * starts the timer, whose ticks redraw the text; when it elapses, the text goes to zero and the
 * fade plays, and the end of the fade raises ReadyForRelease.
 */
using System.Globalization;

namespace Vortane.Core.Battle.Client.Activity;

/// <summary>A countdown that fades away when it is over.</summary>
public sealed class WaveTimeIndicator : SceneComponent, IWaveTimeIndicator, IPoolObject, IAutoReleased
{
    [Authored, Fill(From.Own)] private TimerComponent _timer = null!;
    [Authored, Fill(From.Own)] private FadeAnimation _fade = null!;
    [Authored] private Text _timeText = null!;
    /// <summary>
    /// With this default, 75 seconds show as 01:15. The backslash escapes the colon, as custom
    /// TimeSpan formats require.
    /// </summary>
    [Authored] private string _timeSpanFormat = @"mm\:ss";

    public event Action<IAutoReleased>? ReadyForRelease;

    public void Indicate(TimeSpan time)
    {
        _timer.Seconds = (float)time.TotalSeconds;
        // Drawn at once, so that the text of an earlier use does not stand until the first tick.
        Show(time);
        _timer.Enable();
    }

    public void Indicate(float seconds) => Indicate(seconds.ToTimeSpan());

    public void OnGet()
    {
    }

    public void OnRelease() => Stop();

    protected override void WhenCreated()
    {
        Stop();
        _timer.Elapsed.Add(OnElapsed);
        _timer.Ticked.Add(OnTicked);
        _fade.Finished.Add(OnFaded);
    }

    private void Stop()
    {
        _timer.Disable();
        _fade.Stop();
    }

    private void OnTicked() => Show(_timer.Left);

    private void OnElapsed()
    {
        Show(TimeSpan.Zero);
        _fade.Play();
    }

    private void OnFaded() => ReadyForRelease?.Invoke(this);

    private void Show(TimeSpan time) => _timeText.Content = time.ToString(_timeSpanFormat, CultureInfo.InvariantCulture);
}
