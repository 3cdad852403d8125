namespace Vortane.Core.UI;

/// <summary>What a player sees of his own hero who is down: that she waits, or how far she is up again.</summary>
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

    /// <summary>Somebody helps her.</summary>
    public void EnableReanimationMode()
    {
        _waitingLayout.Deactivate();
        _reanimationLayout.Activate();
    }

    /// <summary>Nobody does, and nothing is left of what others have done.</summary>
    public void EnableWaitingMode()
    {
        _reanimationLayout.Deactivate();
        _waitingLayout.Activate();
        if (_isAutoRespawn && _timer is not null)
            _waitingLayout.ShowRespawnEnabled(_timer);
        else
            _waitingLayout.ShowRespawnDisabled();
    }

    /// <summary>Says when she comes back by herself, where she does.</summary>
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
