/*
 * Keeps the status, times and result of a battle in synced variables and announces each step.
 * ServerBattleMode calls the setters in the order matchmaking, running, then completed or
 * cancelled; the setters do not check that order themselves. Each one stops unless CheckServer
 * passes, writes the values, raises the event locally and then makes the client call. The call
 * raises the same event on pure clients only, so a host does not hear it twice. The remaining time
 * has no call of its own: its variable's callback raises the event on clients.
 */
namespace Vortane.Core.Features.Mode.Shared;

/// <summary>
/// The progress of the battle. The server's mode writes it. Each side gets one event for each step: the server, and so
/// a host, when it happens, a pure client when the call arrives. A client that joins later gets the values, not the
/// past events.
/// </summary>
public abstract class BattleModeState : ModeNetState<BattleModeState>
{
    private readonly SyncVar<BattleModeStatus> _status = new();
    private readonly SyncVar<float> _matchmakingRemainTime;
    private readonly SyncVar<TimeSpan> _startTime = new();
    private readonly SyncVar<TimeSpan> _completionTime = new();
    private readonly SyncVar<BattleModeResult> _result = new();

    /// <summary>
    /// Made here because a field initialiser cannot refer to an instance method.
    /// </summary>
    protected BattleModeState() => _matchmakingRemainTime = new(OnMatchmakingRemainTimeChanged);

    /// <summary>With the seconds that remain.</summary>
    public event Action<BattleModeState, float>? MatchmakingStarted;

    /// <summary>With the seconds that remained and remain.</summary>
    public event Action<BattleModeState, float, float>? MatchmakingRemainTimeChanged;

    public event Action<BattleModeState, TimeSpan>? RunningStarted;
    public event Action<BattleModeState, BattleModeResult, TimeSpan>? Completed;
    public event Action<BattleModeState>? Cancelled;

    public BattleModeStatus Status => _status.Value;

    /// <summary>
    /// False for None too, so a battle that has not begun does not count as over.
    /// </summary>
    public bool IsOver => Status is BattleModeStatus.Completed or BattleModeStatus.Cancelled;

    /// <summary>Seconds.</summary>
    public float MatchmakingRemainTime => _matchmakingRemainTime.Value;

    /// <summary>On the battle's clock.</summary>
    public TimeSpan StartTime => _startTime.Value;

    /// <inheritdoc cref="StartTime"/>
    public TimeSpan CompletionTime => _completionTime.Value;

    public BattleModeResult Result => _result.Value;

    public void SetMatchmaking(float remainTime)
    {
        if (!CheckServer())
            return;
        // The values are written before the event is raised, so that handlers on the server
        // already read the new state. The other setters keep the same order.
        _status.Value = BattleModeStatus.Matchmaking;
        _result.Value = BattleModeResult.None;
        _matchmakingRemainTime.Value = Math.Max(remainTime, 0);
        MatchmakingStarted?.Invoke(this, remainTime);
        RpcSetMatchmaking(remainTime);
    }

    public void UpdateMatchmakingRemainTime(float remainTime)
    {
        if (!CheckServer())
            return;
        // Read before the write, or the event would report the new time twice.
        var old = MatchmakingRemainTime;
        // The countdown in ServerBattleMode runs until this is near 0. With 0.01 s left and a
        // frame of 0.05 s, the clamp stores 0 instead of -0.04, and the loop ends.
        _matchmakingRemainTime.Value = Math.Max(remainTime, 0);
        MatchmakingRemainTimeChanged?.Invoke(this, old, MatchmakingRemainTime);
    }

    public void SetRunning(TimeSpan startTime)
    {
        if (!CheckServer())
            return;
        _status.Value = BattleModeStatus.Running;
        // Clears any earlier result, so that Result stays None while the battle runs.
        _result.Value = BattleModeResult.None;
        _startTime.Value = startTime;
        RunningStarted?.Invoke(this, startTime);
        RpcSetRunning(startTime);
    }

    public void SetCompleted(BattleModeResult result, TimeSpan completionTime)
    {
        if (!CheckServer())
            return;
        _status.Value = BattleModeStatus.Completed;
        _result.Value = result;
        _completionTime.Value = completionTime;
        Completed?.Invoke(this, result, completionTime);
        RpcSetCompleted(result, completionTime);
    }

    public void SetCancelled()
    {
        if (!CheckServer())
            return;
        _status.Value = BattleModeStatus.Cancelled;
        // A cancelled battle has no result, which tells it apart from a lost one. CompletionTime
        // is left as it was.
        _result.Value = BattleModeResult.None;
        Cancelled?.Invoke(this);
        RpcSetCancelled();
    }

    [ClientCall]
    private void RpcSetMatchmaking(float remainTime)
    {
        // The event is raised here only if Relay returns false and this is a pure client. A host
        // has already raised it in SetMatchmaking.
        if (!Relay(remainTime) && IsClientOnly)
            MatchmakingStarted?.Invoke(this, remainTime);
    }

    [ClientCall]
    private void RpcSetRunning(TimeSpan startTime)
    {
        if (!Relay(startTime) && IsClientOnly)
            RunningStarted?.Invoke(this, startTime);
    }

    [ClientCall]
    private void RpcSetCompleted(BattleModeResult result, TimeSpan completionTime)
    {
        if (!Relay(result, completionTime) && IsClientOnly)
            Completed?.Invoke(this, result, completionTime);
    }

    [ClientCall]
    private void RpcSetCancelled()
    {
        if (!Relay() && IsClientOnly)
            Cancelled?.Invoke(this);
    }

    private void OnMatchmakingRemainTimeChanged(float old, float now)
    {
        // The server and a host raise this event in UpdateMatchmakingRemainTime, so without this
        // test a host could raise it twice.
        if (IsClientOnly)
            MatchmakingRemainTimeChanged?.Invoke(this, old, now);
    }
}
