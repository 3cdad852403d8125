/*
 * Holds a bonus's synchronised source, config, collector and status. On the server Init fills them
 * and marks the state as initialised; a pure client marks it when its side starts. SetCollected
 * and SetExpired then move the status on, which StatusChanged reports. Code that needs the values
 * can check IsInitialized, subscribe to Initialized or await InitializationTask.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc cref="IEditableStreakBonusState"/>
public sealed class StreakBonusState : NetComponent, IEditableStreakBonusState
{
    /// <summary>
    /// Completes once and stays so: after a stop IsInitialized is false again, but the task remains
    /// completed.
    /// </summary>
    private readonly TaskCompletionSource _initialization = new();
    private readonly SyncVar<string> _configId = new();
    private readonly SyncVar<uint> _sourceId = new();
    private readonly SyncVar<uint> _collectorId = new();
    private readonly SyncVar<StreakBonusStatus> _status;

    private ILogger<StreakBonusState> _logger = null!;
    private ISharedStreakBonus? _coreObject;

    /// <summary>
    /// Created here because a field initialiser cannot refer to an instance method.
    /// </summary>
    public StreakBonusState() => _status = new(OnStatusChanged);

    public event Action<IReadOnlyStreakBonusState>? StatusChanged;
    public event Action<IReadOnlyStreakBonusState>? Initialized;

    public ISharedStreakBonus CoreObject => _coreObject ??= Get<ISharedStreakBonus>()!;
    public string ConfigId => _configId.Value;
    public uint SourceId => _sourceId.Value;
    public uint CollectorId => _collectorId.Value;
    public StreakBonusStatus Status => _status.Value;
    public bool IsInitialized { get; private set; }
    public Task InitializationTask => _initialization.Task;

    [Inject]
    public void ComponentConstructor(ILogger<StreakBonusState> logger) => _logger = logger;

    public void Init(uint sourceId, string configId)
    {
        if (!CheckServer())
            return;
        // Source and config are set before the status, because a handler of StatusChanged reads
        // SourceId when the bonus becomes Active.
        _sourceId.Value = sourceId;
        _configId.Value = configId;
        SetStatus(StreakBonusStatus.Active);
        // Comes last, so that subscribers to Initialized find all the values in place.
        SetInitialized(true);
    }

    public void SetExpired()
    {
        if (!CheckServer())
            return;
        _logger.LogInfo($"Expired [netId:{NetId}]");
        SetStatus(StreakBonusStatus.Expired);
    }

    public void SetCollected(uint collectorId)
    {
        if (!CheckServer())
            return;
        _logger.LogInfo($"Collected [netId:{NetId}] by [netId:{collectorId}]");
        // The collector is set before the status, because the client module looks up CollectorId
        // as soon as it sees Collected.
        _collectorId.Value = collectorId;
        SetStatus(StreakBonusStatus.Collected);
        // It may expire before the next changes are sent. Clients would then only see it disappear.
        SendChangesNow();
    }

    protected override void WhenClientStarts()
    {
        // On a host Init does this instead, as the values may not be set yet when the client side
        // starts.
        if (IsClientOnly)
            SetInitialized(true);
    }

    protected override void WhenClientStops() => SetInitialized(false);

    protected override void WhenServerStops() => SetInitialized(false);

    /// <summary>
    /// Has no effect on a completed task, where SetCanceled would throw.
    /// </summary>
    protected override void WhenDestroyed() => _initialization.TrySetCanceled();

    private void SetStatus(StreakBonusStatus status) =>
        NetworkHelper.ModifySyncEnum(_status, status, OnStatusChanged);

    private void SetInitialized(bool isInitialized)
    {
        // On a host both stop callbacks can arrive, and the second one then changes nothing. A
        // repeated Init does not raise Initialized again either.
        if (IsInitialized == isInitialized)
            return;
        IsInitialized = isInitialized;
        _logger.LogInfo($"{(isInitialized ? "Initialized" : "Deinitialized")} [netId:{NetId}]");
        if (!isInitialized)
            return;
        // A state that is initialised again after a stop already has a completed task, on which
        // SetResult would throw.
        _initialization.TrySetResult();
        Initialized?.Invoke(this);
    }

    private void OnStatusChanged(StreakBonusStatus oldStatus, StreakBonusStatus newStatus)
    {
        // Setting the same status again, such as by a second SetExpired, notifies nobody.
        if (oldStatus != newStatus)
            StatusChanged?.Invoke(this);
    }
}
