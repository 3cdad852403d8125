namespace Vortane.Core.Battle;

/// <summary>
/// The common synced state of activities and their tasks. On the server the event for a new status is raised inside the
/// call that sets it, on a pure client when it arrives, and on a host only once.
/// </summary>
public abstract class ActivityStateBase : NetComponent
{
    private readonly SyncVar<ActivityStatus> _status;
    private readonly SyncVar<bool> _isInitialized = new();
    private readonly SyncVar<ActivityConfigBase?> _config = new();

    protected ActivityStateBase() => _status = new(OnStatusArrived);

    public virtual ActivityStatus Status => _status.Value;

    public virtual bool IsInitialized => _isInitialized.Value;

    protected ActivityConfigBase? BaseConfig => _config.Value;

    public virtual void SetActivated()
    {
        if (CheckServer())
            SetStatus(ActivityStatus.Active);
    }

    public virtual void SetDeactivated()
    {
        if (CheckServer())
            SetStatus(ActivityStatus.Inactive);
    }

    public virtual void SetCompleted()
    {
        if (CheckServer())
            SetStatus(ActivityStatus.Completed);
    }

    protected void InitBase(ActivityConfigBase config)
    {
        _config.Value = config;
        _isInitialized.Value = true;
    }

    /// <summary>Called for every status that is set, even if it was the same before.</summary>
    protected virtual void OnStatusChanged(ActivityStatus prevStatus, ActivityStatus newStatus)
    {
    }

    private void SetStatus(ActivityStatus status)
    {
        var prevStatus = Status;
        _status.Value = status;
        OnStatusChanged(prevStatus, status);
    }

    private void OnStatusArrived(ActivityStatus prevStatus, ActivityStatus newStatus)
    {
        if (!World.Network.ServerActive)
            OnStatusChanged(prevStatus, newStatus);
    }
}

/// <inheritdoc/>
/// <typeparam name="TDerived">The state's own class.</typeparam>
/// <typeparam name="TConfig">The config of what the state belongs to.</typeparam>
public abstract class ActivityStateBase<TDerived, TConfig> : ActivityStateBase
    where TDerived : ActivityStateBase<TDerived, TConfig>
    where TConfig : ActivityConfigBase
{
    [Authored] private SceneEvent<TDerived, ActivityStatus, ActivityStatus> _statusChanged = new();

    public event StateStatusChanged<TDerived>? StatusChanged;

    /// <summary>Set as soon as the state is initialized.</summary>
    public virtual TConfig Config => (BaseConfig as TConfig)!;

    public virtual void Init(TConfig config)
    {
        if (!CheckServer())
            return;
        ThrowHelper.ThrowIfArgumentNullOrDefault(config, nameof(config));
        InitBase(config);
    }

    protected override void OnStatusChanged(ActivityStatus prevStatus, ActivityStatus newStatus)
    {
        base.OnStatusChanged(prevStatus, newStatus);
        var state = (TDerived)this;
        _statusChanged.Invoke(state, prevStatus, newStatus);
        StatusChanged?.Invoke(state, prevStatus, newStatus);
    }
}
