/*
 * Keeps one timer, which AdsCooldownUpdaterService starts and AdsAvailabilityService reads through
 * CooldownElapsed.
 */
namespace Vortane.Infrastructure.Services.Ads.SubServices.Cooldown;

/// <summary>Counts the time until the next interstitial may come.</summary>
public sealed class AdsCooldownService(ILogger<AdsCooldownService> logger)
{
    private Timer? _timer;

    public TimeSpan Left => _timer?.Left ?? TimeSpan.Zero;

    /// <summary>False before the first start.</summary>
    public bool CooldownElapsed => _timer is { IsElapsed: true };

    public void StartTimer(float seconds)
    {
        // The timer is reused if the length differs by no more than 0.1 seconds: 180 after 180
        // restarts it, while 60 after 180 disposes it and creates another.
        if (_timer is null || Math.Abs(_timer.Interval.TotalSeconds - seconds) > 0.1)
        {
            _timer?.Dispose();
            _timer = new Timer(seconds.ToTimeSpan(), ignoreTimeScale: false);
            _timer.Started += () => logger.LogInfo($"Interstitial cooldown timer started for {seconds:f2} seconds");
            _timer.Elapsed += () => logger.LogInfo("Interstitial cooldown timer elapsed");
        }

        _timer.Start();
    }
}
