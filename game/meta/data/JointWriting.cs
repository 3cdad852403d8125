namespace Vortane.Meta.Features.Common.Service;

/// <summary>
/// Makes all features of a player write in the same frame. A price and the item it buys belong to two features: if the
/// program were killed between the two writes, one would be lost or doubled. When the game ends, each writes once more.
/// </summary>
internal sealed class JointWriting
{
    private readonly List<DataSyncService> _services = [];

    public JointWriting()
    {
        var world = World.Current;
        world.Quitting += () => world.HoldQuitFor(Task.WhenAll(_services.Select(service => service.FinishAsync())));
    }

    public void Join(DataSyncService service)
    {
        if (!_services.Contains(service))
            _services.Add(service);
    }

    /// <summary>The pass of a feature that has changed again since that pass began, so that it can't be written with the others yet.</summary>
    public Task? FindBusy() => _services.Find(service => service is { Pass.IsCompleted: false, HasChanges: true })?.Pass;

    /// <summary>
    /// Waits until nothing is being written. Whatever the caller changes then can be written in the same frame, by
    /// <see cref="WriteOthers"/> and by a call of its own.
    /// </summary>
    public async Task AwaitPassesAsync()
    {
        while (_services.Find(service => !service.Pass.IsCompleted) is { } writing)
            await writing.Pass;
    }

    /// <param name="writer">Writes its own changes; null if it is none of the features.</param>
    public void WriteOthers(DataSyncService? writer)
    {
        foreach (var service in _services)
        {
            if (service != writer && service is { IsSyncing: true, HasChanges: true })
                service.PassAsync().Forget();
        }
    }
}
