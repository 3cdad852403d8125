using Vortane.Infrastructure.Services.DateTime;

namespace Vortane.Core;

/// <summary>Has nobody to ask: the device's date is good enough.</summary>
public sealed class OfflineRemoteTimeService : IRemoteTimeService
{
    public event Action? Synced
    {
        add { }
        remove { }
    }

    public DateTime? UtcNow => null;

    public Task InitializeAsync() => Task.CompletedTask;
}
