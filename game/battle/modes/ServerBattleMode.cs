namespace Vortane.Core.Features.Mode.Server;

/// <summary>
/// The common part of all modes: a countdown, the mode's own course, an end. Each step is written into the state, which
/// is everything that clients know of the mode.
/// </summary>
public abstract class ServerBattleMode<TGlobalConfig, TConfig, TState>(TGlobalConfig globalConfig, TConfig config, TState state, SimulationTime simulationTime)
    : IServerBattleMode
    where TGlobalConfig : BattleModeGlobalConfig
    where TConfig : BattleModeConfig
    where TState : BattleModeState
{
    public TGlobalConfig GlobalConfig { get; } = globalConfig;

    public TConfig Config { get; } = config;

    public TState State { get; } = state;

    public SimulationTime SimulationTime { get; } = simulationTime;

    /// <summary>
    /// Stored, because asynchronous code here may outlive the state's scene and could not ask it for its world.
    /// </summary>
    protected World World { get; } = state.World;

    public virtual void Initialize()
    {
    }

    public virtual async Task RunAsync(CancellationToken cancellationToken)
    {
        try
        {
            await RunMatchmakingAsync(cancellationToken);
            var result = await RunBattleModeAsync(cancellationToken);
            await RunCompletionAsync(result, cancellationToken);
        }
        catch (OperationCanceledException)
        {
            World.Log.Warning($"'{GetType().Name}': '{Config.Name}' cancelled");
            await RunCancellationAsync(cancellationToken);
        }
        catch (Exception failure)
        {
            World.Log.Error($"{GetType().Name}: An exception occured while running '{Config.Name}'");
            World.Log.Exception(failure);
        }
    }

    public virtual void Dispose()
    {
    }

    protected virtual async Task RunMatchmakingAsync(CancellationToken cancellationToken)
    {
        State.SetMatchmaking(GlobalConfig.MatchmakingDuration.GetDuration(isSingleplayer: World.Network.IsHost));
        while (!State.MatchmakingRemainTime.Near(0))
        {
            State.UpdateMatchmakingRemainTime(State.MatchmakingRemainTime - World.Clock.Delta);
            await Wait.NextFrame(cancellationToken);
        }
    }

    protected virtual async Task<BattleModeResult> RunBattleModeAsync(CancellationToken cancellationToken)
    {
        State.SetRunning(SimulationTime.TimeSpan);
        var result = await RunBattleModeInternalAsync(cancellationToken);
        World.Log.Info($"{GetType().Name}: Logic completed with '{result}' result");
        return result;
    }

    protected virtual Task RunCompletionAsync(BattleModeResult result, CancellationToken cancellationToken)
    {
        State.SetCompleted(result, SimulationTime.TimeSpan);
        return Task.CompletedTask;
    }

    protected virtual Task RunCancellationAsync(CancellationToken cancellationToken)
    {
        // Usually the server has stopped by now, and there are no clients to notify.
        if (World.Network.ServerActive && State.Exists())
            State.SetCancelled();
        return Task.CompletedTask;
    }

    /// <summary>The mode's own part of the battle, between the countdown and the end.</summary>
    protected abstract Task<BattleModeResult> RunBattleModeInternalAsync(CancellationToken cancellationToken);
}
