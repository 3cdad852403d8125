/*
 * Runs several tasks as one activity, which is complete when all of them are. Activate starts them
 * in the order of the config, and OnTaskStatusChanged moves each completed task from _activeTasks
 * to _completedTasks. Deactivate empties both and ends the subscriptions, so that the activity can
 * start again.
 */
namespace Vortane.Core.Battle.Server.Activity;

/// <inheritdoc/>
public sealed class Activity : IActivity
{
    private readonly ActivityState _state;
    private readonly Dictionary<ActivityTaskConfig, IActivityTask<ActivityTaskConfig>> _tasks;
    private readonly Dictionary<ActivityTaskConfig, IActivityTask<ActivityTaskConfig>> _activeTasks = [];
    private readonly Dictionary<ActivityTaskConfig, IActivityTask<ActivityTaskConfig>> _completedTasks = [];

    public Activity(ActivityState state, ActivityConfig config, IReadOnlyList<IActivityTask<ActivityTaskConfig>> tasks)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(config, nameof(config));
        ThrowHelper.ThrowIfArgumentNullOrDefault(state, nameof(state));
        ThrowHelper.ThrowIfArgumentNullOrDefault(tasks, nameof(tasks));
        _state = state;
        // Each task must already have its config, which the constructor of ActivityTask sees to.
        // Two tasks with the same config make this throw.
        _tasks = tasks.ToDictionary(task => task.State.Config);
        state.Init(config);
    }

    public IReadOnlyActivityState State => _state;

    /// <summary>For code that has to report something to one of them.</summary>
    public IReadOnlyCollection<IActivityTask<ActivityTaskConfig>> Tasks => _tasks.Values;

    /// <summary>
    /// Compares with all tasks, not just the started ones. If the first of 3 completes at once, the
    /// count is 1 of 3, and the activity goes on.
    /// </summary>
    private bool AreAllTasksCompleted => _tasks.Count == _completedTasks.Count;

    public void Activate()
    {
        // Set before the tasks begin: if they all complete at once, the activity is completed
        // inside the loop, and activating it afterwards would overwrite that.
        _state.SetActivated();
        foreach (var config in _state.Config.GetAllTasks())
            Activate(_tasks[config]);
    }

    public void Deactivate()
    {
        _state.SetDeactivated();
        foreach (var task in _tasks.Values)
            Deactivate(task);
    }

    public void ResetProgress()
    {
        foreach (var task in _tasks.Values)
            task.ResetProgress();
    }

    private void Activate(IActivityTask<ActivityTaskConfig> task)
    {
        _activeTasks.Add(task.State.Config, task);
        // Subscribed before the task begins, because it may be complete at once.
        task.State.StatusChanged += OnTaskStatusChanged;
        task.Activate();
    }

    private void Deactivate(IActivityTask<ActivityTaskConfig> task)
    {
        _activeTasks.Remove(task.State.Config);
        _completedTasks.Remove(task.State.Config);
        task.State.StatusChanged -= OnTaskStatusChanged;
        task.Deactivate();
    }

    private void OnTaskStatusChanged(IReadOnlyActivityTaskState<ActivityTaskConfig> state, ActivityStatus prevStatus, ActivityStatus status)
    {
        // Remove is both test and move: a task that is not active, or that reports its completion
        // twice, is ignored.
        if (status != ActivityStatus.Completed || !_activeTasks.Remove(state.Config, out var task))
            return;
        _completedTasks.Add(state.Config, task);
        if (AreAllTasksCompleted)
            _state.SetCompleted();
    }
}
