/*
 * Carries the current wave's progress from the server to its clients. The public methods work only
 * on the server: they write the synchronised values and raise the event there, and the three steps
 * also call an Rpc method that raises it on clients. The remaining time and the dead count have no
 * Rpc, so their change callbacks do this instead. SetPreparation begins each wave by replacing the
 * old values; SetSpawning and SetDestroyed then move the status on, in an order that the caller
 * must keep.
 */
namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>The progress of the current wave. Each side gets one event for each step, as from <see cref="BattleModeState"/>.</summary>
public sealed class SurvivalWaveState : ModeNetState<SurvivalWaveState>
{
    private readonly SyncVar<int> _index = new();
    private readonly SyncVar<SurvivalWaveStatus> _status = new();
    private readonly SyncVar<float> _preparationRemainTime;
    private readonly SyncVar<int> _deadUnitsCount;
    private readonly SyncList<string> _spawnerIds = new();

    public SurvivalWaveState()
    {
        // These two are created here because a field initialiser can't refer to an instance
        // method.
        _preparationRemainTime = new(OnPreparationRemainTimeChanged);
        _deadUnitsCount = new(OnDeadUnitsCountChanged);
    }

    /// <summary>With the wave's index, its gates and its seconds.</summary>
    public event Action<SurvivalWaveState, int, string[], float>? PreparationStarted;

    public event Action<SurvivalWaveState>? SpawningStarted;
    public event Action<SurvivalWaveState>? Destroyed;
    public event Action<SurvivalWaveState, float, float>? PreparationRemainTimeChanged;
    public event Action<SurvivalWaveState, int, int>? DeadUnitsCountChanged;

    /// <summary>From 0.</summary>
    public int Index => _index.Value;

    public SurvivalWaveStatus Status => _status.Value;

    /// <summary>Seconds.</summary>
    public float PreparationRemainTime => _preparationRemainTime.Value;

    /// <summary>For sub-waves all robots are counted, for a boss wave only the boss.</summary>
    public int DeadUnitsCount => _deadUnitsCount.Value;

    public IReadOnlyList<string> SpawnerIds => _spawnerIds;

    public void SetPreparation(int index, string[] spawnersIds, float preparationDuration)
    {
        if (!CheckServer())
            return;
        // The values are written before the event is raised, so a handler on the server that reads
        // this state sees the new wave.
        _index.Value = index;
        _status.Value = SurvivalWaveStatus.Preparation;
        _spawnerIds.Clear();
        foreach (var id in spawnersIds)
            _spawnerIds.Add(id);
        _preparationRemainTime.Value = preparationDuration;
        // Written directly, so the server's reset to 0 raises no DeadUnitsCountChanged there.
        _deadUnitsCount.Value = 0;
        PreparationStarted?.Invoke(this, index, spawnersIds, preparationDuration);
        RpcSetPreparation(index, spawnersIds, preparationDuration);
    }

    public void UpdatePreparationRemainTime(float remainTime)
    {
        if (!CheckServer())
            return;
        var old = PreparationRemainTime;
        // A last step to -0.02 is stored and reported as 0.
        _preparationRemainTime.Value = Math.Max(remainTime, 0);
        // Raised at each call on the server, even when the value stays the same, such as 0 after
        // 0.
        PreparationRemainTimeChanged?.Invoke(this, old, PreparationRemainTime);
    }

    public void UpdateDeadUnitsCount(int count)
    {
        if (!CheckServer())
            return;
        var old = DeadUnitsCount;
        _deadUnitsCount.Value = count;
        // Going from 3 to 4 reports both numbers, while 3 after 3 raises nothing.
        if (count != old)
            DeadUnitsCountChanged?.Invoke(this, old, count);
    }

    public void SetSpawning()
    {
        if (!CheckServer())
            return;
        _status.Value = SurvivalWaveStatus.Spawning;
        SpawningStarted?.Invoke(this);
        RpcSetSpawning();
    }

    public void SetDestroyed()
    {
        if (!CheckServer())
            return;
        _status.Value = SurvivalWaveStatus.Destroyed;
        Destroyed?.Invoke(this);
        RpcSetDestroyed();
    }

    [ClientCall]
    private void RpcSetPreparation(int index, string[] spawners, float preparationDuration)
    {
        // A host has already had the event from SetPreparation, so only a pure client raises it
        // here, and only when Relay returns false. The other two Rpc methods follow the same rule.
        if (!Relay(index, spawners, preparationDuration) && IsClientOnly)
            PreparationStarted?.Invoke(this, index, spawners, preparationDuration);
    }

    [ClientCall]
    private void RpcSetSpawning()
    {
        if (!Relay() && IsClientOnly)
            SpawningStarted?.Invoke(this);
    }

    [ClientCall]
    private void RpcSetDestroyed()
    {
        if (!Relay() && IsClientOnly)
            Destroyed?.Invoke(this);
    }

    private void OnPreparationRemainTimeChanged(float old, float now)
    {
        // On the server UpdatePreparationRemainTime raises the event itself; without this check a
        // host could get it twice.
        if (IsClientOnly)
            PreparationRemainTimeChanged?.Invoke(this, old, now);
    }

    private void OnDeadUnitsCountChanged(int old, int now)
    {
        // The same split holds here: UpdateDeadUnitsCount serves the server and this callback a
        // pure client.
        if (IsClientOnly)
            DeadUnitsCountChanged?.Invoke(this, old, now);
    }
}
