namespace Vortane.Infrastructure;

/// <summary>
/// The device's date until a server has sent one. From then on that date runs on independently of the device's clock,
/// so changing the clock gains the player nothing.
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
