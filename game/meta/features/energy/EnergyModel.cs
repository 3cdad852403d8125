namespace Vortane.Meta.Features.Energy;

/// <summary>The timer for restoring energy. It is stopped while there is enough.</summary>
public sealed class EnergyModel : IChangeable
{
    public bool IsLoaded { get; private set; }

    public bool IsDirty { get; set; }

    /// <summary>None before it has been loaded.</summary>
    public EnergyConfig Config { get; private set; } = null!;

    public TimeSpan RecoveryTimeSpan { get; private set; }

    public bool IsTimerActive { get; private set; }

    /// <summary>For display.</summary>
    public TimeSpan TimeUntilNextRestore { get; set; }

    /// <summary>The start time of the next point.</summary>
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

    /// <summary>Moves the timer on by so many points; the progress of the next one is kept.</summary>
    public void IncrementTimestamp(int count)
    {
        if (IsTimerActive)
            Set(true, LastRecoveryTimestamp + RecoveryTimeSpan * count);
    }

    private void Set(bool isTimerActive, DateTime lastRecovery) => (IsTimerActive, LastRecoveryTimestamp, IsDirty) = (isTimerActive, lastRecovery, true);
}
