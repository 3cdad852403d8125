namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>
/// Marks on a client where something is about to strike, until it does. The events in its template decide what is seen
/// then and what happens to the marking.
/// </summary>
public sealed class AffectZone : SceneComponent, IAffectZone, IReadOnlyAffectZone
{
    [Authored, Fill(From.Own | From.Children)] private AffectZoneAnimator _animator = null!;
    private CancellationTokenSource? _cts;

    [field: Authored] public SceneEvent Activated { get; private set; } = new();

    [field: Authored] public SceneEvent Completed { get; private set; } = new();

    [field: Authored] public SceneEvent Canceled { get; private set; } = new();

    public bool IsActive { get; private set; }

    public void Activate()
    {
        IsActive = true;
        _animator.PlayActivating();
        StopTimer();
        Activated.Invoke();
    }

    public async Task ActivateFor(TimeSpan duration)
    {
        Activate();
        var cts = _cts = new CancellationTokenSource();
        if (!await Wait.Seconds(duration.TotalSeconds, cts.Token).OrCancelled())
            Complete();
    }

    [Callable]
    public void Complete()
    {
        Deactivate();
        Completed.Invoke();
    }

    [Callable]
    public void Cancel()
    {
        Deactivate();
        Canceled.Invoke();
    }

    protected override void WhenDestroyed() => StopTimer();

    private void Deactivate()
    {
        IsActive = false;
        _animator.PlayDeactivating();
        StopTimer();
    }

    private void StopTimer()
    {
        var cts = _cts;
        _cts = null;
        cts?.Cancel();
        cts?.Dispose();
    }
}
