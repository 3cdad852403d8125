namespace Vortane.Core.Battle;

/// <summary>A task's state as the server leads it.</summary>
public interface IActivityTaskState : IReadOnlyActivityTaskState
{
    new event StateStatusChanged<IActivityTaskState>? StatusChanged;

    /// <summary>Whether the task is made, so that its config is there.</summary>
    bool IsInitialized { get; }

    void SetActivated();

    void SetDeactivated();

    void SetCompleted();

    /// <summary>Forgets what has been reached; the status stays.</summary>
    void ResetProgress();
}

/// <inheritdoc/>
public interface IActivityTaskState<TConfig> : IActivityTaskState, IReadOnlyActivityTaskState<TConfig> where TConfig : ActivityTaskConfig
{
    new event StateStatusChanged<IActivityTaskState<TConfig>>? StatusChanged;

    void Init(TConfig config);
}
