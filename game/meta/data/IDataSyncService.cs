namespace Vortane.Meta.Features.Common.Service;

/// <summary>Writes what has changed in a feature's model, again and again.</summary>
public interface IDataSyncService
{
    /// <summary>Seconds between two passes.</summary>
    float SyncInterval { get; set; }

    bool IsSyncing { get; }

    /// <summary>The first pass comes at once.</summary>
    void StartSync();

    /// <summary>A pass under way runs to its end.</summary>
    void StopSync();

    /// <summary>One pass now. After a failure, which reaches the caller, the service stays stopped.</summary>
    Task ForceSyncAsync();
}
