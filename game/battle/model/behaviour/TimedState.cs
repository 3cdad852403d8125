namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// A state that lasts for a while on the server and ends by itself. Each entry runs on its own: after it was left it
/// does nothing more, even if the state has been entered again meanwhile.
/// </summary>
public abstract class TimedState(UnitNetwork unit, BehaviourState state) : IBehaviourState
{
    /// <summary>Counts entries and exits, to tell one run from the next.</summary>
    private int _run;

    /// <summary>The current run, or the last one.</summary>
    public Task Task { get; private set; } = Task.CompletedTask;

    protected UnitNetwork Unit { get; } = unit;

    public void Enter()
    {
        if (!Unit.IsServer)
            return;
        Task = RunAsync(++_run);
        Task.Forget();
    }

    public void Exit() => _run++;

    /// <summary>Ends the state if nothing else has.</summary>
    protected void Leave() => Unit.UnitNetworkState.BehaviourState = BehaviourState.None;

    /// <summary>
    /// Whether the state is no longer the one that was entered. Waits are not cut short: after each one, the state has
    /// to check whether it still applies.
    /// </summary>
    protected bool IsLeft(int run) =>
        run != _run || !Unit.Exists() || Unit.UnitNetworkState.BehaviourState != state;

    protected abstract Task RunAsync(int run);
}
