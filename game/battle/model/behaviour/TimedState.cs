namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// A state that takes its time on the server and ends by itself. Each entry runs on its own: one that was left does
/// nothing more, even when the state has been entered again meanwhile.
/// </summary>
public abstract class TimedState(UnitNetwork unit, BehaviourState state) : IBehaviourState
{
    private CancellationTokenSource? _tokenSource;

    /// <summary>The entry that runs, or ran last.</summary>
    public Task Task { get; private set; } = Task.CompletedTask;

    protected UnitNetwork Unit { get; } = unit;

    public void Enter()
    {
        if (!Unit.IsServer)
            return;
        _tokenSource = new CancellationTokenSource();
        Task = RunAsync(_tokenSource.Token);
        Task.Forget();
    }

    public void Exit() => _tokenSource?.Cancel();

    /// <summary>Ends the state where nobody else has.</summary>
    protected void Leave() => Unit.UnitNetworkState.BehaviourState = BehaviourState.None;

    /// <summary>Waits, and tells whether the state still is the one that was entered.</summary>
    protected async Task<bool> Passes(float seconds, CancellationToken token)
    {
        // The wait itself is not cut short: whoever is at its end just looks whether he is still wanted.
        await Wait.Seconds(seconds);
        return !token.IsCancellationRequested && Unit.Exists() && Unit.UnitNetworkState.BehaviourState == state;
    }

    protected abstract Task RunAsync(CancellationToken token);
}
