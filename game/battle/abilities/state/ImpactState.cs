/*
 * Keeps the casts of one caster in a synchronised dictionary and turns its changes into events. On
 * the server, Init supplies the factory, ExecuteImpactAsync runs an executor, and the executor's
 * cast events are written to the dictionary. OnChanged then raises the matching scene events
 * wherever a change arrives. Effect events bypass the dictionary: the server raises them itself
 * and passes them on through the client calls. Sides that start with entries already present go
 * through CatchUp.
 */
namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>
/// The abilities of a caster: when each was last cast and how far that cast is, the same on all sides, and the events
/// of their effects. On the server it also runs them.
/// </summary>
public sealed class ImpactState : NetComponent
{
    /// <summary>
    /// Holds one entry per ability identifier, so a new cast overwrites the previous one.
    /// </summary>
    private readonly SyncDictionary<string, ImpactData> _impactData = new();
    /// <summary>
    /// Filled only on the server, by ExecutorOf. An executor stays here after its cast and serves
    /// the next cast of the same config, until Init or the destruction of the component drops it.
    /// </summary>
    private readonly Dictionary<ImpactConfig, ImpactExecutor> _executors = [];
    private ILogger<ImpactState> _logger = null!;
    private SimulationTime _simulationTime = null!;
    /// <summary>
    /// Null until Init has run on the server; ExecutorOf refuses to create an executor before that.
    /// </summary>
    private ImpactExecutorFactory? _executorFactory;

    /// <summary>
    /// Subscribed at construction, so changes that arrive before either side has started are heard
    /// too.
    /// </summary>
    public ImpactState() => _impactData.Changed += OnChanged;

    /// <summary>Each with the ability's identifier.</summary>
    [field: Authored] public SceneEvent<string> Interrupted { get; private set; } = new();
    /// <summary>
    /// Raised when a cast starts or finishes and when an entry is removed. Listeners get only the
    /// identifier and can ask PassedFromLastExecution for the time.
    /// </summary>
    [field: Authored] public SceneEvent<string> CooldownUpdated { get; private set; } = new();
    [field: Authored] public SceneEvent<string> CastStarted { get; private set; } = new();
    [field: Authored] public SceneEvent<string> CastFinished { get; private set; } = new();

    /// <summary>Each with the ability's identifier, its effect's, and the place.</summary>
    [field: Authored] public SceneEvent<string, string, Vector3> EffectActivatedInPosition { get; private set; } = new();
    [field: Authored] public SceneEvent<string, string, Vector3> EffectAffectingInPosition { get; private set; } = new();
    [field: Authored] public SceneEvent<string, string, Vector3> EffectAffectingTarget { get; private set; } = new();
    [field: Authored] public SceneEvent<string, string, Vector3> EffectAffectedTarget { get; private set; } = new();

    /// <summary>
    /// Looks through the entries for one that is Started. Finished and interrupted casts stay in
    /// the dictionary but do not count, and without entries the result is false.
    /// </summary>
    public bool IsCastingAny
    {
        get
        {
            foreach (var (_, data) in _impactData)
            {
                if (data.Status == ImpactStatus.Started)
                    return true;
            }

            return false;
        }
    }

    [Inject]
    public void ComponentConstructor(ILogger<ImpactState> logger, SimulationTime simulationTime) => (_logger, _simulationTime) = (logger, simulationTime);

    /// <summary>
    /// An ability without an entry has never been cast, or was forgotten by Reset, and counts as
    /// not casting.
    /// </summary>
    public bool IsCasting(string impactId) => _impactData.TryGetValue(impactId, out var data) && data.Status == ImpactStatus.Started;

    /// <summary>The time since the start of the last cast; the longest possible time if there was none.</summary>
    public TimeSpan PassedFromLastExecution(string impactId) =>
        _impactData.TryGetValue(impactId, out var data) ? (_simulationTime.Time - data.StartTimestamp).ToTimeSpan() : TimeSpan.MaxValue;

    /// <summary>On the server, once for each new caster. A pooled one starts as if it had never cast.</summary>
    public void Init(ImpactExecutorFactory executorFactory)
    {
        if (!CheckServer())
            return;
        // The old executors go first. They are unsubscribed by then, so none of them can write a
        // new entry after Reset has emptied the state, and later casts get executors from the new
        // factory.
        DropExecutors();
        Reset();
        _executorFactory = executorFactory;
    }

    /// <summary>
    /// On the server: casts the ability, and ends when all effects are over. The caller has checked that it may be
    /// cast.
    /// </summary>
    public Task ExecuteImpactAsync(ImpactConfig config) => CheckServer() ? ExecutorOf(config).ExecuteAsync() : Task.CompletedTask;

    /// <summary>On the server. Ignores abilities that were never cast.</summary>
    public void InterruptImpact(ImpactConfig config)
    {
        // Looks the executor up instead of calling ExecutorOf, so an interruption does not create
        // one.
        if (CheckServer() && _executors.TryGetValue(config, out var executor))
            executor.Interrupt();
    }

    /// <summary>On the server: resets the cooldown, as if the ability had last been cast when the battle began.</summary>
    public void ResetImpactState(string impactId)
    {
        // Keeps an entry with timestamp 0, unlike Reset, which removes it. At a clock time of 90,
        // PassedFromLastExecution then works with 90 - 0 = 90, whereas after a removal it returns
        // TimeSpan.MaxValue.
        if (CheckServer())
            _impactData[impactId] = new(impactId, ImpactStatus.None, 0);
    }

    /// <summary>On the server: forgets all casts.</summary>
    public void Reset()
    {
        if (!CheckServer())
            return;
        // Entries are removed one by one, so that each change carries its identifier and OnChanged
        // can report that ability's cooldown. The keys are copied because the loop changes the
        // dictionary.
        foreach (var id in _impactData.Keys.ToArray())
            _impactData.Remove(id);
    }

    // A host's own client has already received the server's events.

    [ClientCall]
    public void RpcInvokeActivatedInPositionEvent(string impactId, string effectId, Vector3 position)
    {
        // Nothing is raised here if Relay returns true. Otherwise only a pure client raises the
        // event, because OnEffectActivatedInPosition has raised it on the server before making
        // this call. The three calls below follow the same pattern.
        if (!Relay(impactId, effectId, position) && IsClientOnly)
            InvokeActivatedInPosition(impactId, effectId, position);
    }

    [ClientCall]
    public void RpcInvokeAffectingInPositionEvent(string impactId, string effectId, Vector3 position)
    {
        if (!Relay(impactId, effectId, position) && IsClientOnly)
            InvokeAffectingInPosition(impactId, effectId, position);
    }

    [ClientCall]
    public void RpcInvokeAffectingTargetEvent(string impactId, string effectId, Vector3 position)
    {
        if (!Relay(impactId, effectId, position) && IsClientOnly)
            InvokeAffectingTarget(impactId, effectId, position);
    }

    [ClientCall]
    public void RpcInvokeAffectedTargetEvent(string impactId, string effectId, Vector3 position)
    {
        if (!Relay(impactId, effectId, position) && IsClientOnly)
            InvokeAffectedTarget(impactId, effectId, position);
    }

    protected override void WhenServerStarts() => CatchUp();

    protected override void WhenClientStarts()
    {
        // On a host, WhenServerStarts does the catching up. Doing it here as well would raise
        // every event twice for the same listeners.
        if (IsClientOnly)
            CatchUp();
    }

    /// <summary>
    /// Does nothing on a pure client, where no executors are ever created.
    /// </summary>
    protected override void WhenDestroyed() => DropExecutors();

    private ImpactExecutor ExecutorOf(ImpactConfig config)
    {
        // Reusing the executor also keeps the subscriptions below single. Subscribing again for
        // each cast would raise every event once more per cast.
        if (_executors.TryGetValue(config, out var executor))
            return executor;
        // Fails with a clear message before anything is subscribed or stored, so a later attempt
        // after Init starts clean.
        executor = (_executorFactory ?? throw new InvalidOperationException($"{this} can't cast: {nameof(Init)} was not called. {nameof(ImpactStateInitializer)} does it for new casters."))
            .Create(config);
        executor.Interrupted += OnInterrupted;
        executor.CastStarted += OnCastStarted;
        executor.CastFinished += OnCastFinished;
        executor.EffectActivatedInPosition += OnEffectActivatedInPosition;
        executor.EffectAffectingInPosition += OnEffectAffectingInPosition;
        executor.EffectAffectingTarget += OnEffectAffectingTarget;
        executor.EffectAffectedTarget += OnEffectAffectedTarget;
        return _executors[config] = executor;
    }

    private void DropExecutors()
    {
        // Mirrors the subscriptions in ExecutorOf; an event added there must be removed here too.
        // Unsubscribing comes before Dispose, so anything an executor raises while it is being
        // disposed no longer reaches the state.
        foreach (var executor in _executors.Values)
        {
            executor.Interrupted -= OnInterrupted;
            executor.CastStarted -= OnCastStarted;
            executor.CastFinished -= OnCastFinished;
            executor.EffectActivatedInPosition -= OnEffectActivatedInPosition;
            executor.EffectAffectingInPosition -= OnEffectAffectingInPosition;
            executor.EffectAffectingTarget -= OnEffectAffectingTarget;
            executor.EffectAffectedTarget -= OnEffectAffectedTarget;
            executor.Dispose();
        }

        _executors.Clear();
    }

    // ---- events of the executors become state

    private void OnCastStarted(string impactId) => _impactData[impactId] = new(impactId, ImpactStatus.Started, _simulationTime.Time);

    /// <summary>
    /// Only the status changes, so the passed time still counts from the start of the cast. A cast
    /// that starts at 12 and finishes at 15 has a passed time of 8 when the clock shows 20.
    /// </summary>
    private void OnCastFinished(string impactId) => SetStatus(impactId, ImpactStatus.Finished);

    private void OnInterrupted(string impactId) => SetStatus(impactId, ImpactStatus.Interrupted);

    /// <summary>
    /// Without an entry, for example after Reset, the status is put on a new one with timestamp 0.
    /// Writing the entry is also what raises the event, through OnChanged.
    /// </summary>
    private void SetStatus(string impactId, ImpactStatus status) =>
        _impactData[impactId] = (_impactData.TryGetValue(impactId, out var data) ? data : new(impactId, ImpactStatus.None, 0)).WithStatus(status);

    /// <summary>
    /// Raises the event on the server first and then calls the clients. Nothing is stored, so a
    /// client that joins later does not get this effect's event. The other three effect handlers
    /// work alike.
    /// </summary>
    private void OnEffectActivatedInPosition(string impactId, string effectId, Vector3 position)
    {
        InvokeActivatedInPosition(impactId, effectId, position);
        RpcInvokeActivatedInPositionEvent(impactId, effectId, position);
    }

    private void OnEffectAffectingInPosition(string impactId, string effectId, Vector3 position)
    {
        InvokeAffectingInPosition(impactId, effectId, position);
        RpcInvokeAffectingInPositionEvent(impactId, effectId, position);
    }

    private void OnEffectAffectingTarget(string impactId, string effectId, Vector3 position)
    {
        InvokeAffectingTarget(impactId, effectId, position);
        RpcInvokeAffectingTargetEvent(impactId, effectId, position);
    }

    private void OnEffectAffectedTarget(string impactId, string effectId, Vector3 position)
    {
        InvokeAffectedTarget(impactId, effectId, position);
        RpcInvokeAffectedTargetEvent(impactId, effectId, position);
    }

    // ---- state becomes events, on every side

    /// <summary>Raises the events of the casts that are already in the state, for a client that joins late.</summary>
    private void CatchUp()
    {
        // Replays only the current status of each ability: a cast that is already over raises
        // CastFinished without a CastStarted before it. The keys are copied, so a listener may
        // change the state during the loop.
        foreach (var id in _impactData.Keys.ToArray())
            InvokeStatusEvent(id);
    }

    private void OnChanged(KeyedChange change, string impactId, ImpactData old, ImpactData now)
    {
        // A removed entry has no status left to report, but the time since the last cast jumps to
        // the maximum, so its cooldown has to be announced.
        switch (change)
        {
            case KeyedChange.Add or KeyedChange.Set:
                InvokeStatusEvent(impactId);
                break;
            case KeyedChange.Remove or KeyedChange.Clear:
                InvokeCooldownUpdated(impactId);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(change), change, null);
        }
    }

    private void InvokeStatusEvent(string impactId)
    {
        // The entry must exist, which is why OnChanged does not bring removals here. The status is
        // the one held now, not one passed along with the change.
        switch (_impactData[impactId].Status)
        {
            case ImpactStatus.None:
                break;
            case ImpactStatus.Started:
                _logger.LogInfo($"Cast Started: {impactId}");
                CastStarted.Invoke(impactId);
                // The cast has just set a new start time, from which the passed time now counts.
                InvokeCooldownUpdated(impactId);
                break;
            case ImpactStatus.Finished:
                _logger.LogInfo($"Cast Finished: {impactId}");
                CastFinished.Invoke(impactId);
                CooldownUpdated.Invoke(impactId);
                break;
            case ImpactStatus.Interrupted:
                _logger.LogInfo($"Cast Interrupted: {impactId}");
                Interrupted.Invoke(impactId);
                break;
            case var status:
                throw new ArgumentOutOfRangeException(nameof(ImpactStatus), status, null);
        }
    }

    private void InvokeCooldownUpdated(string impactId)
    {
        _logger.LogInfo($"Cooldown Updated: {impactId}");
        CooldownUpdated.Invoke(impactId);
    }

    private void InvokeActivatedInPosition(string impactId, string effectId, Vector3 position)
    {
        _logger.LogInfo($"Effect Activated: [Impact: {impactId}], [Effect: {effectId}], [Pos: {position}]");
        EffectActivatedInPosition.Invoke(impactId, effectId, position);
    }

    private void InvokeAffectingInPosition(string impactId, string effectId, Vector3 position)
    {
        _logger.LogInfo($"Effect Affecting: [Impact: {impactId}], [Effect: {effectId}],[Pos: {position}]");
        EffectAffectingInPosition.Invoke(impactId, effectId, position);
    }

    private void InvokeAffectingTarget(string impactId, string effectId, Vector3 position)
    {
        _logger.LogInfo($"Effect Affecting: [Impact: {impactId}], [Effect: {effectId}], [Target: {position}]");
        EffectAffectingTarget.Invoke(impactId, effectId, position);
    }

    private void InvokeAffectedTarget(string impactId, string effectId, Vector3 position)
    {
        _logger.LogInfo($"Effect Affected: [Impact: {impactId}], [Effect: {effectId}], [Target: {position}]");
        EffectAffectedTarget.Invoke(impactId, effectId, position);
    }
}
