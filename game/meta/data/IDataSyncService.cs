namespace Vortane.Meta.Features.Common.Service;

/// <summary>Regularly writes the changes of a feature's model.</summary>
public interface IDataSyncService
{
    /// <summary>Seconds between two passes.</summary>
    float SyncInterval { get; set; }

    bool IsSyncing { get; }

    /// <summary>The first pass comes at once.</summary>
    void StartSync();

    /// <summary>A running pass is completed.</summary>
    void StopSync();

    /// <summary>Runs a pass now. After a failure, which the caller gets, the service stays stopped.</summary>
    Task ForceSyncAsync();
}
