namespace Vortane.Core.Network.Client;

/// <summary>
/// Adds a client's new units to its collections, one in each frame. That creates the unit's view and observers, so a
/// whole wave at once would cause a visible pause.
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

    /// <summary>Added when its turn comes.</summary>
    public void Add(UnitNetwork unit) => _waiting.AddLast(unit);

    /// <summary>At once, even if the unit is still waiting to be added.</summary>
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
