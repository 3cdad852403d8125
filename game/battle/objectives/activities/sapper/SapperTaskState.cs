/*
 * Keeps the total and the completed number of areas of a sapper task in synchronised variables.
 * Both setters leave the value alone when CheckServer fails. The total has to be set first,
 * because the completed count may not exceed it. Only the completed count has a change event.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.SapperActivity;

/// <inheritdoc cref="IReadOnlySapperTaskState"/>
public sealed class SapperTaskState : ActivityTaskState<SapperTaskState, SapperActivityConfig>, IReadOnlySapperTaskState
{
    private readonly SyncVar<int> _totalAreasCount = new();
    private readonly SyncVar<int> _completedAreasCount;

    public SapperTaskState() => _completedAreasCount = new(OnCompletedAreasCountChanged);

    [field: Authored] public SceneEvent<int, int> CompletedAreasCountChanged { get; private set; } = new();

    public int TotalAreasCount
    {
        get => _totalAreasCount.Value;
        set
        {
            if (!CheckServer())
                return;
            ThrowHelper.ThrowIfArgumentNotFulfillCondition(value, count => count >= 0, nameof(value));
            _totalAreasCount.Value = value;
        }
    }

    public int CompletedAreasCount
    {
        get => _completedAreasCount.Value;
        set
        {
            if (!CheckServer())
                return;
            // With a total of 3, the values 0 to 3 pass and 4 is rejected. While the total is
            // still 0, only 0 passes.
            ThrowHelper.ThrowIfArgumentNotFulfillCondition(value, count => count >= 0 && count <= TotalAreasCount);
            _completedAreasCount.Write(value, OnCompletedAreasCountChanged);
        }
    }

    private void OnCompletedAreasCountChanged(int old, int now) => CompletedAreasCountChanged.Invoke(old, now);
}
