namespace Vortane.Core.Network.Client;

/// <summary>
/// Takes the units of a client into its collections, one a frame: with that each of them gets its looks and all that
/// watches it, and a whole wave at once would be felt.
/// </summary>
public sealed class AsyncUnitCollectionsWrapper : IDisposable
{
    private readonly ObjectCollectionRepository<UnitNetwork> _collections;
    private readonly LinkedList<UnitNetwork> _waiting = [];
    private readonly CancellationTokenSource _cts = new();

    public AsyncUnitCollectionsWrapper(ObjectCollectionRepository<UnitNetwork> collections)
    {
        _collections = collections;
        RunAsync(_cts.Token).Forget();
    }

    /// <summary>When its turn comes.</summary>
    public void Add(UnitNetwork unit) => _waiting.AddLast(unit);

    /// <summary>At once, also for one whose turn has not come.</summary>
    public void Remove(UnitNetwork unit)
    {
        if (!_waiting.Remove(unit) && unit.Exists())
            _collections.Unregister(unit);
    }

    public void Dispose()
    {
        _cts.Cancel();
        _waiting.Clear();
    }

    private async Task RunAsync(CancellationToken token)
    {
        while (!token.IsCancellationRequested)
        {
            if (_waiting.First is { Value: var unit })
            {
                _waiting.RemoveFirst();
                if (unit.Exists())
                    _collections.Register(unit);
            }

            if (await Wait.NextFrame(token).OrCancelled())
                return;
        }
    }
}
