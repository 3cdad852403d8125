namespace Vortane.Core.Battle;

/// <summary>How far a task of an activity has come, as everybody may see it.</summary>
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

    /// <summary>There once the task is made.</summary>
    TConfig Config { get; }
}
