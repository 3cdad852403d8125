namespace Vortane.Core.UI;

/// <summary>Shows a player whose hero is down that the hero waits for help, or the progress towards getting up.</summary>
public sealed class UIReanimationMediator : SceneComponent, ISmoothActivation
{
    [Authored, Fill(From.Own)] private UISmoothActivator _smoothActivator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIWaitingLayout _waitingLayout = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIReanimationLayout _reanimationLayout = null!;

    private bool _isAutoRespawn;
    private IReadOnlyTimer? _timer;

    public ISmoothActivator SmoothActivator => _smoothActivator;

    public UIWaitingLayout WaitingLayout => _waitingLayout;

    public UIReanimationLayout ReanimationLayout => _reanimationLayout;

    /// <summary>Shows the progress of a hero who is getting up, with a friend's help or alone.</summary>
    public void EnableReanimationMode()
    {
        _waitingLayout.Deactivate();
        _reanimationLayout.Activate();
    }

    /// <summary>Shows that the hero waits for help: no friend is helping, and no progress is left.</summary>
    public void EnableWaitingMode()
    {
        _reanimationLayout.Deactivate();
        _waitingLayout.Activate();
        if (_isAutoRespawn && _timer is not null)
            _waitingLayout.ShowRespawnEnabled(_timer);
        else
            _waitingLayout.ShowRespawnDisabled();
    }

    /// <summary>Shows when the hero comes back without help, where that is possible.</summary>
    public void SetReanimationTimer(IReadOnlyTimer? timer)
    {
        _timer = timer;
        if (_waitingLayout.IsActive && _isAutoRespawn && _timer is not null)
            _waitingLayout.ShowRespawnEnabled(_timer);
    }

    public void SetAutoRespawn(bool autoRespawn) => _isAutoRespawn = autoRespawn;

    public void Hide()
    {
        _waitingLayout.Deactivate();
        _reanimationLayout.Deactivate();
    }
}
