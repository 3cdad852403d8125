namespace Vortane.Core.Battle;

/// <summary>The progress of a task of an activity, read-only.</summary>
public interface IReadOnlyActivityTaskState
{
    event StateStatusChanged<IReadOnlyActivityTaskState>? StatusChanged;

    string ConfigId { get; }

    SceneEvent Activated { get; }

    SceneEvent Deactivated { get; }

    SceneEvent Completed { get; }

    ActivityStatus Status { get; }
}

/// <inheritdoc/>
public interface IReadOnlyActivityTaskState<out TConfig> : IReadOnlyActivityTaskState where TConfig : ActivityTaskConfig
{
    new event StateStatusChanged<IReadOnlyActivityTaskState<TConfig>>? StatusChanged;

    /// <summary>Set as soon as the task is created.</summary>
    TConfig Config { get; }
}
