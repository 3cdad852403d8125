/*
 * Shows one of two sets of elements, depending on whether a respawn timer applies, and writes that
 * timer's remaining time at each tick. Activate only turns on the layout and its background;
 * ShowRespawnEnabled or ShowRespawnDisabled must follow to choose the elements and the timer. The
 * timer is held until it stops, is replaced or the component is destroyed.
 */
namespace Vortane.Core.UI;

/// <summary>Shown while no friend helps the local player's hero. Where the hero comes back without help, it says when.</summary>
public sealed class UIWaitingLayout : UILayout
{
    [Authored] private Text _timerText = null!;
    [Authored] private SceneObject _respawnEnabledElements = null!;
    [Authored] private SceneObject _respawnDisabledElements = null!;

    /// <summary>The number format of the minutes and of the seconds.</summary>
    [Authored] private string _timeFormat = "00";

    [Authored] private UISmoothActivator _reanimationBackground = null!;
    [Authored] private UISmoothActivator _waitingBackground = null!;

    private IReadOnlyTimer? _respawnTimer;

    public override void Activate()
    {
        base.Activate();
        _waitingBackground.Activate();
        _reanimationBackground.Deactivate();
    }

    public override void Deactivate()
    {
        base.Deactivate();
        // Ends the text updates while hidden. DropTimer may remove the same handler again later,
        // which has no effect.
        if (_respawnTimer is not null)
            _respawnTimer.Ticked -= OnTicked;
    }

    public void ShowRespawnEnabled(IReadOnlyTimer? timer)
    {
        ShowElements(isRespawnEnabled: true);
        // Comes before subscribing, so that a second call with the same timer doesn't attach the
        // handlers twice.
        DropTimer();
        if (timer is null)
            return;
        _respawnTimer = timer;
        _respawnTimer.Ticked += OnTicked;
        _respawnTimer.Stopped += DropTimer;
    }

    public void ShowRespawnDisabled()
    {
        ShowElements(isRespawnEnabled: false);
        DropTimer();
    }

    protected override void WhenDestroyed() => DropTimer();

    private void ShowElements(bool isRespawnEnabled)
    {
        _respawnEnabledElements.Active = isRespawnEnabled;
        _respawnDisabledElements.Active = !isRespawnEnabled;
    }

    /// <summary>
    /// 65 seconds left give "01:05" with the format "00".
    /// </summary>
    private void OnTicked() => _timerText.Content = $"{_respawnTimer!.Left.Minutes.ToString(_timeFormat)}:{_respawnTimer.Left.Seconds.ToString(_timeFormat)}";

    private void DropTimer()
    {
        if (_respawnTimer is null)
            return;
        // Both handlers go before the field is cleared, because OnTicked reads it without a null
        // check.
        _respawnTimer.Ticked -= OnTicked;
        _respawnTimer.Stopped -= DropTimer;
        _respawnTimer = null;
    }
}
