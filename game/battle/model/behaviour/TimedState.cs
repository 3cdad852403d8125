namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// A state that takes its time on the server and ends by itself. Each entry runs on its own: one that was left does
/// nothing more, even when the state has been entered again meanwhile.
/// </summary>
public abstract class TimedState(UnitNetwork unit, BehaviourState state) : IBehaviourState
{
    /// <summary>Moves on with each entry and each exit.</summary>
    private int _run;

    /// <summary>The entry that runs, or ran last.</summary>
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

    /// <summary>Ends the state where nobody else has.</summary>
    protected void Leave() => Unit.UnitNetworkState.BehaviourState = BehaviourState.None;

    /// <summary>
    /// Whether the state is no longer the one that was entered. Waits are not cut short: whoever is at the end of one looks
    /// whether he is still wanted.
    /// </summary>
    protected bool IsLeft(int run) =>
        run != _run || !Unit.Exists() || Unit.UnitNetworkState.BehaviourState != state;

    protected abstract Task RunAsync(int run);
}
