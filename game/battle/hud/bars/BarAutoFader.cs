/*
 * Restarts a timer at every refresh of the bar and fades the bar when the timer runs out. Handlers
 * are attached only while this component is enabled.
 */
namespace Vortane.Core.UI;

/// <summary>Hides a bar that has not changed for a while.</summary>
public sealed class BarAutoFader : Component
{
    [Authored, Fill(From.Own)] private Bar _bar = null!;
    [Authored, Fill(From.Own)] private TimerComponent _timer = null!;

    protected override void OnEnabled()
    {
        _timer.Elapsed.Add(OnTimerElapsed);
        _bar.Updated.Add(OnHealthBarUpdated);
        _timer.Enable();
    }

    protected override void OnDisabled()
    {
        _timer.Elapsed.Remove(OnTimerElapsed);
        _bar.Updated.Remove(OnHealthBarUpdated);
        _timer.Disable();
    }

    private void OnTimerElapsed() => _bar.Fader.Fade();

    private void OnHealthBarUpdated()
    {
        // Switching the timer off and on makes the wait begin again from this refresh.
        _timer.Disable();
        _timer.Enable();
        _bar.Fader.Unfade();
    }
}
