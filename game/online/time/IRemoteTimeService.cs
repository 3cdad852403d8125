namespace Vortane.Infrastructure.Services.DateTime;

/// <summary>Learns the date from the web.</summary>
public interface IRemoteTimeService
{
    event Action? Synced;

    /// <summary>As it was at the last success; it does not run on.</summary>
    System.DateTime? UtcNow { get; }

    /// <summary>Tries once; ends whether or not a date came.</summary>
    Task InitializeAsync();
}
