namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>
/// The abilities of whoever casts: when each was last cast and how that stands, the same on all sides, and what their
/// effects do while they run.
/// </summary>
public sealed class ImpactState : NetComponent
{
    private readonly SyncDictionary<string, ImpactData> _impactData = new();
    private ImpactExecutorFactory? _executorFactory;
    private SimulationTime _simulationTime = null!;

    /// <summary>Each with the ability's identifier.</summary>
    [field: Authored] public SceneEvent<string> Interrupted { get; private set; } = new();
    [field: Authored] public SceneEvent<string> CooldownUpdated { get; private set; } = new();
    [field: Authored] public SceneEvent<string> CastStarted { get; private set; } = new();
    [field: Authored] public SceneEvent<string> CastFinished { get; private set; } = new();

    /// <summary>Each with the ability's identifier, its effect's, and the place.</summary>
    [field: Authored] public SceneEvent<string, string, Vector3> EffectActivatedInPosition { get; private set; } = new();
    [field: Authored] public SceneEvent<string, string, Vector3> EffectAffectingInPosition { get; private set; } = new();
    [field: Authored] public SceneEvent<string, string, Vector3> EffectAffectingTarget { get; private set; } = new();
    [field: Authored] public SceneEvent<string, string, Vector3> EffectAffectedTarget { get; private set; } = new();

    public bool IsCastingAny
    {
        get
        {
            foreach (var data in _impactData.Values)
            {
                if (data.Status == ImpactStatus.Started)
                    return true;
            }

            return false;
        }
    }

    [Inject]
    public void ComponentConstructor(SimulationTime simulationTime) => _simulationTime = simulationTime;

    public bool IsCasting(string impactId) => _impactData.TryGetValue(impactId, out var data) && data.Status == ImpactStatus.Started;

    /// <summary>The longest time there is for what was never cast.</summary>
    public TimeSpan PassedFromLastExecution(string impactId) =>
        _impactData.TryGetValue(impactId, out var data) ? (_simulationTime.Time - data.StartTimestamp).ToTimeSpan() : TimeSpan.MaxValue;

    /// <summary>On the server, once for each new caster.</summary>
    public void Init(ImpactExecutorFactory executorFactory)
    {
        if (CheckServer())
            _executorFactory = executorFactory;
    }

    /// <summary>On the server: casts, and ends when all is done.</summary>
    public Task ExecuteImpactAsync(ImpactConfig config)
    {
        CheckServer();
        return Task.CompletedTask;
    }

    /// <summary>On the server.</summary>
    public void InterruptImpact(ImpactConfig config) => CheckServer();

    /// <summary>On the server: as if it had been cast when the battle began.</summary>
    public void ResetImpactState(string impactId)
    {
        if (CheckServer())
            _impactData[impactId] = new(impactId, ImpactStatus.None, 0);
    }

    /// <summary>On the server: as if nothing had ever been cast.</summary>
    public void Reset()
    {
        if (!CheckServer())
            return;
        foreach (var id in _impactData.Keys.ToArray())
            _impactData.Remove(id);
    }
}
