namespace Vortane.Core.UI.Hud;

/// <summary>How long the mission has been running.</summary>
public sealed class UIMissionTimer : SceneComponent
{
    private static readonly int _activation = Animator.HashOf("Activation");
    private static readonly int _bump = Animator.HashOf("Bump");

    [Authored, Fill(From.Own | From.Children)] private Text _timerText = null!;
    [Authored, Fill(From.Own)] private Animator _animator = null!;

    /// <summary>Seconds that have to pass before the text is written anew.</summary>
    [Authored] private float _updateInterval = 1;

    /// <summary>The last trigger that was set.</summary>
    private int? _currentAnimatorState;

    private TimeSpan _lastInterval;

    public bool IsActive => _currentAnimatorState == _activation;

    /// <param name="interval">Since the start.</param>
    /// <param name="forced">Shows it in any case.</param>
    public void UpdateTimer(TimeSpan interval, bool forced)
    {
        if (!forced && (interval - _lastInterval).TotalSeconds <= _updateInterval)
            return;
        _lastInterval = interval;
        _timerText.Content = interval.ToString("mm':'ss");
    }

    /// <summary>Shows that the timer is running.</summary>
    public void SetActiveState() => SetAnimatorState(_activation);

    /// <summary>Shows that the timer has stopped.</summary>
    public void StartBumpAnimation() => SetAnimatorState(_bump);

    public void SetAnimatorState(int state)
    {
        if (_currentAnimatorState == state)
            return;
        _currentAnimatorState = state;
        Fire();
    }

    /// <summary>An animator is reset when it is switched off.</summary>
    protected override void WhenEnabled() => Fire();

    private void Fire()
    {
        if (_currentAnimatorState is { } state && IsWorking)
            _animator.Trigger(state);
    }
}
