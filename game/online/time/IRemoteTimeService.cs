namespace Vortane.Infrastructure.Services.DateTime;

/// <summary>Learns the date from the web.</summary>
public interface IRemoteTimeService
{
    event Action? Synced;

    /// <summary>The date at the last success; it does not advance.</summary>
    System.DateTime? UtcNow { get; }

    /// <summary>Tries once; ends whether or not a date came.</summary>
    Task InitializeAsync();
}
