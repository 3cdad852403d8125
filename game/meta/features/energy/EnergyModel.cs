namespace Vortane.Meta.Features.Energy;

/// <summary>The timer by which energy comes back. It stands still while there is enough.</summary>
public sealed class EnergyModel : IChangeable
{
    public bool IsLoaded { get; private set; }

    public bool IsDirty { get; set; }

    /// <summary>None until it has been loaded.</summary>
    public EnergyConfig Config { get; private set; } = null!;

    public TimeSpan RecoveryTimeSpan { get; private set; }

    public bool IsTimerActive { get; private set; }

    /// <summary>For display.</summary>
    public TimeSpan TimeUntilNextRestore { get; set; }

    /// <summary>From when on the next point is counted.</summary>
    public DateTime LastRecoveryTimestamp { get; private set; }

    public void Load(EnergyConfig config, EnergyEntity? entity)
    {
        Config = config;
        RecoveryTimeSpan = TimeSpan.FromSeconds(config.RecoveryTimeSeconds);
        if (entity is null)
            DeactivateTimer();
        else
            (IsTimerActive, LastRecoveryTimestamp) = (entity.IsTimerActive, entity.LastRechargeTimestamp);
        IsLoaded = true;
    }

    public void DeactivateTimer() => Set(false, DateTime.MinValue);

    public void ActivateTimer(DateTime now) => Set(true, now);

    /// <summary>Moves on by so many points; what has begun of the next one stays.</summary>
    public void IncrementTimestamp(int count)
    {
        if (IsTimerActive)
            Set(true, LastRecoveryTimestamp + RecoveryTimeSpan * count);
    }

    private void Set(bool isTimerActive, DateTime lastRecovery) => (IsTimerActive, LastRecoveryTimestamp, IsDirty) = (isTimerActive, lastRecovery, true);
}
