namespace Vortane.Infrastructure;

/// <summary>
/// The device's date until a server has told one. That runs on by itself from then on, so a changed device clock
/// wins the player nothing.
/// </summary>
public class TimeService(World world) : ITimeService
{
    private double _appSyncRealtime;
    private DateTime? _remoteDateTime;

    public virtual DateTime UtcNow => _remoteDateTime is { } remote
        ? remote + (world.Clock.RealNow - _appSyncRealtime).ToTimeSpan()
        : world.Clock.UtcNow;

    public virtual void SetRemoteDateTime(DateTime dateTime)
    {
        _remoteDateTime = dateTime;
        _appSyncRealtime = world.Clock.RealNow;
    }
}
