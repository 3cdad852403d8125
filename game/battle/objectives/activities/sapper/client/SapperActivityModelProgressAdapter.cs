/*
 * Presents the count of captured areas as the progress of a bar, reading both values from the task
 * state on each access and forwarding its changes. The subscription made in the constructor lasts
 * until Dispose.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>The captured areas, as a bar shows them.</summary>
public sealed class SapperActivityModelProgressAdapter : UIActivityProgress.IProgress, IDisposable
{
    private readonly IReadOnlySapperTaskState _taskState;
    private bool _isDisposed;

    public SapperActivityModelProgressAdapter(IReadOnlySapperTaskState taskState)
    {
        _taskState = taskState;
        _taskState.CompletedAreasCountChanged.Add(OnCompletedAreasCountChanged);
    }

    public event Action<int, int>? CurrentValueChanged;

    public int CurrentValue => _taskState.CompletedAreasCount;

    public int MaxValue => _taskState.TotalAreasCount;

    public void Dispose()
    {
        // A second call throws, so the owner has to drop its reference after the first.
        ThrowHelper.ThrowIfDisposed(_isDisposed, this);
        _taskState.CompletedAreasCountChanged.Remove(OnCompletedAreasCountChanged);
        _isDisposed = true;
    }

    private void OnCompletedAreasCountChanged(int old, int now) => CurrentValueChanged?.Invoke(old, now);
}
