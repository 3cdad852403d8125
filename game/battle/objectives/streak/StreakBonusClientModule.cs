/*
 * Drives a bonus's view from its synchronised state. Init handles the current status at once, and
 * later changes arrive through StatusChanged. Active starts the drop and Collected starts the
 * farewell, while the blinking follows its own delay, counted from Init.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>Shows how a bonus drops out of the last robot, blinks before it disappears, and flies to its collector.</summary>
public sealed class StreakBonusClientModule : SceneComponent
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private StreakBonusAnimator _animator = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private BlinkComponent _blinkComponent = null!;

    /// <summary>
    /// Null until Init, which is why WhenDestroyed checks it before unsubscribing.
    /// </summary>
    private IReadOnlyStreakBonusState? _state;
    private StreakBonusMechanicSettings _mechanicSettings = null!;
    private ILogger<StreakBonusClientModule> _logger = null!;

    [Inject]
    public void ComponentConstructor(ILogger<StreakBonusClientModule> logger) => _logger = logger;

    public void Init(IReadOnlyStreakBonusState state, StreakBonusViewSettings viewSettings, StreakBonusMechanicSettings mechanicSettings)
    {
        (_state, _mechanicSettings) = (state, mechanicSettings);
        _animator.Init(viewSettings);
        _blinkComponent.Disable();
        // With a lifetime of 10 s and a blink time of 3 s, blinking starts 7 s after Init.
        BlinkLater(mechanicSettings.LifeTime - viewSettings.BlinkTimeBeforeExpired).Forget();
        state.StatusChanged += OnStatusChanged;
        // The status may have been set before this subscription, so the current value is handled
        // once by hand.
        OnStatusChanged(state);
    }

    protected override void WhenDestroyed()
    {
        if (_state is not null)
            _state.StatusChanged -= OnStatusChanged;
    }

    private async Task BlinkLater(TimeSpan delay)
    {
        // A blink time longer than the lifetime would give a negative delay, so it is raised to
        // zero. After a cancelled delay there is no blinking to log.
        if (await _blinkComponent.EnableWithDelay(delay < TimeSpan.Zero ? TimeSpan.Zero : delay).OrCancelled())
            return;
        _logger.LogInfo($"Start Blinking [netId:{_state!.CoreObject.Identity?.NetId}]");
    }

    private void OnStatusChanged(IReadOnlyStreakBonusState state)
    {
        // None and Expired start no animation here.
        if (state.Status == StreakBonusStatus.Active)
            _animator.PlayDrop(Find(state.SourceId).Position, _mechanicSettings.DropDuration);
        else if (state.Status == StreakBonusStatus.Collected)
            Collect(state);
    }

    /// <summary>It stays longer than the server's object.</summary>
    private void Collect(IReadOnlyStreakBonusState state)
    {
        var target = Find(state.CollectorId);
        // The module was created under the core object and would be destroyed along with it in
        // mid-animation. Once detached it has to remove itself, which the end of the tween does.
        SceneObject.SetParent(null, keepWorld: true);
        _blinkComponent.Disable();
        _animator.PlayCollect(target).OnEnd(() => SceneObject.Destroy());
    }

    /// <summary>Returns its own transform when the object no longer exists.</summary>
    private Transform Find(uint netId) => World.Network.Client.Objects[netId]?.Transform ?? Transform;
}
