/*
 * Counts down to an advertisement with one timer, whose ticks update the hint and whose end hides
 * it and calls the callback. The timer also serves as the sign that a hint is running: it is null
 * otherwise.
 */
namespace Vortane.Core.Scripts.UI.InterstitialHint;

/// <inheritdoc cref="IInterstitialHintService"/>
public sealed class UIInterstitialHintService : SceneComponent, IInterstitialHintService
{
    /// <summary>
    /// Differs from the numbers of a countdown, so the first tick of a new one writes its number
    /// even if the last hint ended on the same.
    /// </summary>
    private const int NoSeconds = -1;

    [Authored] private float _hintDefaultTime = 5;
    [Authored] private UIInterstitialHint _interstitialHint = null!;

    private Timer? _timer;
    private int _secondsLeft = NoSeconds;
    private Action? _onShown;

    public void ShowHint(Action? onShown) => ShowHint(_hintDefaultTime, onShown);

    /// <summary>A second hint restarts the countdown, and only its callback is called.</summary>
    public void ShowHint(float hintTimeSeconds, Action? onShown)
    {
        DropTimer();
        _interstitialHint.Show();
        _onShown = onShown;
        _timer = new Timer(TimeSpan.FromSeconds(hintTimeSeconds), ignoreTimeScale: false);
        _timer.Ticked += ShowSeconds;
        _timer.Elapsed += End;
        _timer.Start();
    }

    public void HideHint()
    {
        if (_timer is null)
            return;
        _interstitialHint.Hide();
        DropTimer();
        _onShown = null;
    }

    protected override void WhenDestroyed() => DropTimer();

    private void ShowSeconds()
    {
        // Rounded up, so 4.2 seconds left read as 5, and 0 appears only when the time is up.
        var left = (int)Math.Ceiling(_timer!.Left.TotalSeconds);
        if (left == _secondsLeft)
            return;
        _secondsLeft = left;
        _interstitialHint.SetTime(left);
    }

    private void End()
    {
        // HideHint clears the field, so the callback is taken out before. It is called last, when
        // a new hint may be started from it.
        var onShown = _onShown;
        HideHint();
        onShown?.Invoke();
    }

    private void DropTimer()
    {
        _secondsLeft = NoSeconds;
        if (_timer is null)
            return;
        _timer.Ticked -= ShowSeconds;
        _timer.Elapsed -= End;
        _timer.Dispose();
        _timer = null;
    }
}
