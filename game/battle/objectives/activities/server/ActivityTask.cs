/*
 * Moves the state of one task through its life and lets derived classes react. Activate and
 * Deactivate change the state first and then call the matching hook, and a derived class calls
 * Complete when its goal is reached.
 */
namespace Vortane.Core.Battle.Server.Activity;

/// <summary>Controls the state of one task. Each kind has a class of its own, which knows when it is complete.</summary>
public abstract class ActivityTask<TConfig> : IActivityTask<TConfig> where TConfig : ActivityTaskConfig
{
    private readonly IActivityTaskState<TConfig> _state;
    private bool _isDisposed;

    protected ActivityTask(IActivityTaskState<TConfig> taskState, TConfig config)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(taskState, nameof(taskState));
        ThrowHelper.ThrowIfArgumentNullOrDefault(config, nameof(config));
        _state = taskState;
        // Done in the base constructor, so that the body of a derived constructor finds the state
        // already initialised.
        taskState.Init(config);
    }

    public virtual IReadOnlyActivityTaskState<TConfig> State => _state;

    IReadOnlyActivityTaskState IActivityTask.State => _state;

    public virtual void Activate()
    {
        _state.SetActivated();
        // Comes after the state change, so that a task may complete inside the hook without being
        // set back to active.
        OnActivated();
    }

    public virtual void Deactivate()
    {
        _state.SetDeactivated();
        OnDeactivated();
    }

    public virtual void ResetProgress() => _state.ResetProgress();

    public virtual void Dispose()
    {
        ThrowHelper.ThrowIfDisposed(_isDisposed, this);
        Dispose(true);
        _isDisposed = true;
        GC.SuppressFinalize(this);
    }

    protected void Complete() => _state.SetCompleted();

    protected virtual void OnActivated()
    {
    }

    protected virtual void OnDeactivated()
    {
    }

    protected virtual void Dispose(bool dispose)
    {
    }
}
