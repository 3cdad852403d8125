/*
 * Holds an activity's tasks as a node sequence and flattens it to a list on first use. Normalise
 * groups the tasks by runtime type and throws when a type occurs twice; it fills the cache on the
 * way.
 */
namespace Vortane.Core.Battle;

/// <summary>Tasks that belong together; there is at most one of each kind.</summary>
public sealed class ActivityConfig : ActivityConfigBase, INormalised
{
    private IReadOnlyList<ActivityTaskConfig>? _rootTasksCache;

    [field: Authored] public TaskRootNode TaskSequence { get; init; }

    public IReadOnlyList<ActivityTaskConfig> GetAllTasks() => _rootTasksCache ??= [.. TaskSequence.Nodes.Select(node => node.Config)];

    void INormalised.Normalise(string address)
    {
        if (GetAllTasks().GroupBy(task => task?.GetType()).FirstOrDefault(group => group.Count() > 1) is { } twice)
            throw new InvalidOperationException($"has two tasks of the kind {twice.Key?.Name}.");
    }
}
