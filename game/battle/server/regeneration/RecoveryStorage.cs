namespace Vortane.Core.Battle.Server.Systems;

/// <summary>Calls a function for each of its objects once a frame, until they are removed.</summary>
public sealed class RecoveryStorage<T> : IDisposable where T : class
{
    private readonly List<T> _objects = [];
    private readonly CancellationTokenSource _end = new();
    private readonly World _world;
    private readonly Action<T, float> _recover;

    /// <param name="recover">Gets the object and the seconds of the frame.</param>
    public RecoveryStorage(World world, Action<T, float> recover)
    {
        _world = world;
        _recover = recover;
        Run(_end.Token).Forget();
    }

    public void Create(T item) => _objects.Add(item);

    public void Remove(T item) => _objects.Remove(item);

    public bool Has(T item) => _objects.Contains(item);

    public void Dispose()
    {
        _end.Cancel();
        _objects.Clear();
    }

    private async Task Run(CancellationToken token)
    {
        while (!await Wait.NextFrame(token).OrCancelled())
        {
            // An object that is finished here may remove itself from the list at once.
            for (var i = _objects.Count - 1; i >= 0; i--)
            {
                if (i < _objects.Count && _objects[i].Exists())
                    _recover(_objects[i], _world.Clock.Delta);
            }
        }
    }
}
