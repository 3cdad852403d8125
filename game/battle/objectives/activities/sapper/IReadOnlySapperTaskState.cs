/*
 * Lets readers follow a sapper task through its total and completed area counts and an event for
 * changes of the latter.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.SapperActivity;

public interface IReadOnlySapperTaskState : IReadOnlyActivityTaskState<SapperActivityConfig>
{
    /// <summary>The old and the new count.</summary>
    SceneEvent<int, int> CompletedAreasCountChanged { get; }

    int TotalAreasCount { get; }
    int CompletedAreasCount { get; }
}
