namespace Vortane.Core.Battle.Shared.Activity.Activities.SapperActivity;

/// <summary>
/// Sets off triggers depending on an area: one of them some time after a hero has come, the other some time after all
/// have left, or when the area is captured. During each visit, each is set off once at most.
/// </summary>
public sealed class SpawnActivation : SceneComponent
{
    [Authored, Fill(From.Own)] private CapturableArea _area = null!;
    [Authored] private BotSpawnerTrigger? _activationTrigger;
    [Authored] private BotSpawnerTrigger? _deactivationTrigger;

    /// <summary>Seconds.</summary>
    [Authored] private float _activationThreshold;

    /// <inheritdoc cref="_activationThreshold"/>
    [Authored] private float _deactivationThreshold;

    // Kept after the triggers were set off, so that it does not happen again.
    private CancellationTokenSource? _activationCts;
    private CancellationTokenSource? _deactivationCts;

    protected override void WhenEnabled()
    {
        _area.InvaderCaught.Add(OnInvaderCaught);
        _area.InvaderLost.Add(OnInvaderLost);
        _area.Captured.Add(OnCaptured);
    }

    protected override void WhenDisabled()
    {
        _area.InvaderCaught.Remove(OnInvaderCaught);
        _area.InvaderLost.Remove(OnInvaderLost);
        _area.Captured.Remove(OnCaptured);
    }

    private static CancellationTokenSource Schedule(BotSpawnerTrigger trigger, float delay)
    {
        var cts = new CancellationTokenSource();
        TriggerLater(trigger, delay, cts.Token).Forget();
        return cts;
    }

    private static async Task TriggerLater(BotSpawnerTrigger trigger, float delay, CancellationToken token)
    {
        if (!await Wait.Seconds(delay, token).OrCancelled() && trigger.Exists())
            trigger.Trigger();
    }

    private void OnInvaderCaught()
    {
        if (!_area.IsInvaderCaught || _activationCts is not null || _activationTrigger is null)
            return;
        Cancellation.End(ref _deactivationCts);
        _activationCts = Schedule(_activationTrigger, _activationThreshold);
    }

    private void OnInvaderLost()
    {
        if (_area.IsInvaderCaught || _deactivationCts is not null || _deactivationTrigger is null)
            return;
        Cancellation.End(ref _activationCts);
        _deactivationCts = Schedule(_deactivationTrigger, _deactivationThreshold);
    }

    private void OnCaptured(CapturableArea area)
    {
        Cancellation.End(ref _activationCts);
        Cancellation.End(ref _deactivationCts);
        if (_deactivationTrigger is not null)
            Schedule(_deactivationTrigger, 0);
    }
}
