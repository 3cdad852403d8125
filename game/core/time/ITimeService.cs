namespace Vortane.Infrastructure;

/// <summary>The date that decides about refreshes, cooldowns and daily rewards.</summary>
public interface ITimeService
{
    DateTime UtcNow { get; }

    void SetRemoteDateTime(DateTime dateTime);
}
