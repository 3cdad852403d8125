namespace Vortane.Core.Battle;

/// <summary>A task's state, writable for the server.</summary>
public interface IActivityTaskState : IReadOnlyActivityTaskState
{
    new event StateStatusChanged<IActivityTaskState>? StatusChanged;

    /// <summary>Whether the task has been created, so that its config is set.</summary>
    bool IsInitialized { get; }

    void SetActivated();

    void SetDeactivated();

    void SetCompleted();

    /// <summary>Resets the progress, but not the status.</summary>
    void ResetProgress();
}

/// <inheritdoc/>
public interface IActivityTaskState<TConfig> : IActivityTaskState, IReadOnlyActivityTaskState<TConfig> where TConfig : ActivityTaskConfig
{
    new event StateStatusChanged<IActivityTaskState<TConfig>>? StatusChanged;

    void Init(TConfig config);
}
