namespace Vortane.Meta.Features.Common.Service;

/// <inheritdoc/>
public abstract class DataSyncService : IDataSyncService
{
    private CancellationTokenSource? _cts;
    private Task _pass = Task.CompletedTask;

    public float SyncInterval { get; set; } = 5;

    public bool IsSyncing { get; private set; }

    /// <summary>Whether there are changes to write.</summary>
    protected internal abstract bool HasChanges { get; }

    /// <summary>The latest one; it never fails.</summary>
    internal Task Pass => _pass;

    public void StartSync()
    {
        if (IsSyncing)
            return;
        IsSyncing = true;
        _cts = new CancellationTokenSource();
        var together = World.Current.Slot<JointWriting>();
        together.Join(this);
        SyncLoop(together, _cts.Token).Forget();
    }

    public void StopSync()
    {
        if (!IsSyncing)
            return;
        IsSyncing = false;
        _cts!.Cancel();
        _cts.Dispose();
    }

    public async Task ForceSyncAsync()
    {
        await AwaitTurnAsync();
        // Only now: a stopped service would be left out when others write during the wait.
        StopSync();
        if (HasChanges)
            World.Current.Slot<JointWriting>().WriteOthers(this);
        var pass = SyncAsync();
        await (_pass = Task.WhenAny(pass));
        await pass;
        StartSync();
    }

    /// <summary>Runs one pass and never fails; while another one is running it does nothing.</summary>
    internal Task PassAsync() => _pass.IsCompleted ? _pass = TrySyncAsync() : Task.CompletedTask;

    /// <summary>Writes all changes, including those made during a pass that is still running.</summary>
    internal async Task FinishAsync()
    {
        await AwaitTurnAsync();
        if (!HasChanges)
            return;
        World.Current.Slot<JointWriting>().WriteOthers(this);
        await PassAsync();
    }

    /// <summary>
    /// Writes what has changed since the last success. After a failure the changes have to stay marked for a later
    /// pass, and so do those that the game makes during the writing.
    /// </summary>
    protected abstract Task SyncAsync();

    /// <summary>
    /// Waits until this service may write. With two passes of a service at the same time, the older record could be written
    /// last; and its changes must not be written before those of a service that is still busy.
    /// </summary>
    private async Task AwaitTurnAsync()
    {
        while (FindPassToAwait() is { } pass)
        {
            await pass;
            // If the transaction has failed, the other services in it have changes again; each learns it within this frame.
            await Wait.NextFrame();
        }
    }

    private Task? FindPassToAwait() => !_pass.IsCompleted ? _pass : HasChanges ? World.Current.Slot<JointWriting>().FindBusy() : null;

    private async Task SyncLoop(JointWriting together, CancellationToken token)
    {
        while (true)
        {
            await AwaitTurnAsync();
            if (token.IsCancellationRequested)
                return;
            if (HasChanges)
                together.WriteOthers(this);
            await PassAsync();
            if (token.IsCancellationRequested || await Wait.Seconds(SyncInterval, token).OrCancelled())
                return;
        }
    }

    private async Task TrySyncAsync()
    {
        try
        {
            await SyncAsync();
        }
        catch (Exception failure)
        {
            World.Current.Log.Error("An exception occured while syncing data");
            World.Current.Log.Exception(failure, GetType().Name);
        }
    }
}
