namespace Vortane.Infrastructure;

/// <summary>Gives the game's time service the date from the web, at once or when it comes.</summary>
public class TimeInitializer(ITimeService timeService, IRemoteTimeService remoteTimeService)
{
    private readonly ITimeService _timeService = timeService;
    private readonly IRemoteTimeService _remoteTimeService = remoteTimeService;

    public async Task InitializeAsync()
    {
        await _remoteTimeService.InitializeAsync();
        if (_remoteTimeService.UtcNow.HasValue)
            OnRemoteTimeSynced();
        else
            _remoteTimeService.Synced += OnRemoteTimeSynced;
    }

    private void OnRemoteTimeSynced() => _timeService.SetRemoteDateTime(_remoteTimeService.UtcNow!.Value);
}
