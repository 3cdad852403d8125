/*
 * Turns elapsed time into energy while the balance is below the cap. Currency changes start and
 * stop the timer; Tick compares its start time with the clock and lets Restore add the points due.
 * The model has to be loaded before Init, which reads its config.
 */
namespace Vortane.Meta.Features.Energy;

/// <summary>Restores energy, point by point, also for the time while the game was closed.</summary>
public sealed class EnergyTrackingService(EnergyModel model, CurrencyService currencyService, ITimeService timeService, ILogger<EnergyTrackingService> logger)
    : IPerFrame, IDisposable
{
    /// <summary>Stored, because the timer is checked in every frame.</summary>
    private readonly Action<DateTime> _restartTimer = model.ActivateTimer;

    public bool IsInitialized { get; private set; }

    private long Balance => currencyService.Get(model.Config.CurrencyId).Count;

    public void Init()
    {
        if (model.RecoveryTimeSpan <= TimeSpan.Zero)
            logger.LogError($"A point of energy takes {model.Config.RecoveryTimeSeconds} s to come back, so none will. It has to be more than 0.");
        // A repeated Init must not subscribe twice.
        if (!IsInitialized)
            currencyService.Changed += OnCurrencyChanged;
        IsInitialized = true;
        // Called by hand to bring the timer in line with the current balance, without waiting for
        // a change.
        OnCurrencyChanged(model.Config.CurrencyId, Balance);
    }

    public void Tick()
    {
        // The check for a positive recovery time also keeps Restore from dividing by zero.
        if (!model.IsLoaded || !model.IsTimerActive || model.RecoveryTimeSpan <= TimeSpan.Zero)
            return;
        var elapsed = timeService.UtcNow - timeService.NotAhead(model.LastRecoveryTimestamp, _restartTimer);
        model.TimeUntilNextRestore = model.RecoveryTimeSpan - elapsed;
        if (elapsed <= model.RecoveryTimeSpan)
            return;
        model.TimeUntilNextRestore = TimeSpan.Zero;
        Restore(elapsed);
    }

    public void Dispose()
    {
        if (IsInitialized)
            currencyService.Changed -= OnCurrencyChanged;
    }

    private void Restore(TimeSpan elapsed)
    {
        // With 300 s a point, 750 s elapsed and 5 points missing, this gives 2, and the timer
        // keeps the remaining 150 s. With 1 point missing it gives 1.
        var count = (int)Math.Min(elapsed.Ticks / model.RecoveryTimeSpan.Ticks, model.Config.RestoreCap - Balance);
        if (count < 1)
            return;
        logger.LogInfo($"Restoring {count} energy");
        // This stops the timer if the balance becomes full; then there is nothing to move on.
        currencyService.Add(model.Config.CurrencyId, count);
        model.IncrementTimestamp(count);
    }

    private void OnCurrencyChanged(string currencyId, long balance)
    {
        if (currencyId != model.Config.CurrencyId)
            return;
        // A running timer is left alone, so spending more energy doesn't lose the progress of the
        // next point.
        if (balance < model.Config.RestoreCap && !model.IsTimerActive)
        {
            logger.LogInfo("Activating Energy restore timer");
            model.ActivateTimer(timeService.UtcNow);
        }
        else if (balance >= model.Config.RestoreCap && model.IsTimerActive)
        {
            logger.LogInfo("Deactivating Energy restore timer");
            model.DeactivateTimer();
        }
    }
}
