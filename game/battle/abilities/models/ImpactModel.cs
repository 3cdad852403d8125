namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Knows whether one of a unit's abilities can be cast now, the same on all sides. It stores nothing itself: past casts
/// are in the unit's <see cref="Impact.ImpactState"/>.
/// </summary>
public abstract class ImpactModel(UnitNetworkState unitState, ImpactState impactState, IReadOnlyUnitImpactData data) : IServerImpactModel, IDisposable
{
    public IReadOnlyUnitImpactData Data { get; } = data;

    public bool IsCasting => Data.Config is { } config && ImpactState.IsCasting(config.Id);

    public bool CanExecute => Data.Config is not null && !IsCasting && RemainingCooldown == TimeSpan.Zero && ExecutionConditions;

    /// <summary>Counted from the start of the last cast.</summary>
    public TimeSpan RemainingCooldown
    {
        get
        {
            if (Data.Config is not { } config || Data.Cooldown == TimeSpan.Zero)
                return TimeSpan.Zero;
            var passed = ImpactState.PassedFromLastExecution(config.Id);
            return Data.Cooldown > passed ? Data.Cooldown - passed : TimeSpan.Zero;
        }
    }

    protected UnitNetworkState UnitState { get; } = unitState;
    protected ImpactState ImpactState { get; } = impactState;

    /// <summary>The conditions of this kind of ability.</summary>
    protected abstract bool ExecutionConditions { get; }

    /// <summary>On the server. The caller has checked that it may be cast.</summary>
    public void Execute()
    {
        if (CheckServer(nameof(Execute)) && Data.Config is { } config)
            ImpactState.ExecuteImpactAsync(config).Forget();
    }

    /// <summary>On the server.</summary>
    public void Interrupt()
    {
        if (CheckServer(nameof(Interrupt)) && Data.Config is { } config)
            ImpactState.InterruptImpact(config);
    }

    public virtual void Dispose() => GC.SuppressFinalize(this);

    private bool CheckServer(string operation)
    {
        if (UnitState.World.Network.ServerActive)
            return true;
        UnitState.World.Log.Warning($"{GetType().Name}.{operation} only works while a server is active. Nothing was done.");
        return false;
    }
}
