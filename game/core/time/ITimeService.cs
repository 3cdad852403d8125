namespace Vortane.Infrastructure;

/// <summary>The date by which refreshes, cooldowns and daily rewards are decided.</summary>
public interface ITimeService
{
    DateTime UtcNow { get; }

    void SetRemoteDateTime(DateTime dateTime);
}
