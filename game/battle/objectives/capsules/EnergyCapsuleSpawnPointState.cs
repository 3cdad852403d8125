/*
 * Keeps the network identifiers of a spawn point's capsules in a synchronised list. The server
 * edits the list through the add and remove methods, and OnChanged turns an added identifier back
 * into a capsule and raises Spawned. Initialize and Deinitialize tie the subscription to the
 * network life of the object.
 */
namespace Vortane.Core;

/// <summary>Which capsules of a spawn point are still there.</summary>
public sealed class EnergyCapsuleSpawnPointState : NetComponent
{
    private readonly SyncList<uint> _spawnedCapsules = new();
    private ILogger<EnergyCapsuleSpawnPointState>? _logger;
    private bool _isInitialized;

    /// <summary>With null for a capsule that this side does not have.</summary>
    [field: Authored] public SceneEvent<EnergyCapsule?> Spawned { get; private set; } = new();

    public IEnumerable<EnergyCapsule?> SpawnedCapsules => _spawnedCapsules.Select(FindCapsule);

    private ILogger Logger => _logger ??= LoggerFactory.CreateLogger<EnergyCapsuleSpawnPointState>();

    public void AddSpawnedCapsule(IServerEnergyCapsule capsule)
    {
        if (CheckServer())
            _spawnedCapsules.Add(capsule.Identity!.NetId);
    }

    public void RemoveSpawnedCapsule(IServerEnergyCapsule capsule)
    {
        if (CheckServer())
            _spawnedCapsules.Remove(capsule.Identity!.NetId);
    }

    public EnergyCapsule? FindCapsule(uint id)
    {
        // Server and client have separate tables of objects; where both run, the server's is used.
        var objects = IsServer ? World.Network.Server.Objects : World.Network.Client.Objects;
        return objects[id]?.Get<EnergyCapsule>();
    }

    protected override void WhenServerStarts() => Initialize();

    protected override void WhenClientStarts() => Initialize();

    protected override void WhenClientStops()
    {
        // If the server runs here too, it still needs the one subscription that both share, and
        // WhenServerStops ends it.
        if (IsClientOnly)
            Deinitialize();
    }

    protected override void WhenServerStops()
    {
        // Unsubscribed first, so that clearing the list does not reach OnChanged.
        Deinitialize();
        _spawnedCapsules.Clear();
    }

    /// <summary>Also raises the event for capsules that are already there.</summary>
    private void Initialize()
    {
        // Where server and client both start on this object, the second call ends here; otherwise
        // OnChanged would be subscribed twice.
        if (_isInitialized)
            return;
        _isInitialized = true;
        _spawnedCapsules.Changed += OnChanged;
        // Entries that came before the subscription are replayed: with 7 and 9 in the list,
        // Spawned is raised for 7 and then for 9.
        for (var i = 0; i < _spawnedCapsules.Count; i++)
            OnChanged(ListChange.Set, i, _spawnedCapsules[i], _spawnedCapsules[i]);
    }

    private void Deinitialize()
    {
        _isInitialized = false;
        _spawnedCapsules.Changed -= OnChanged;
    }

    private void OnChanged(ListChange op, int index, uint oldId, uint newId)
    {
        switch (op)
        {
            case ListChange.Add or ListChange.Set or ListChange.Insert:
                var capsule = FindCapsule(newId);
                Logger.LogInfo($"Added. SceneObject is Found: {capsule is not null}");
                Spawned.Invoke(capsule);
                break;
            case ListChange.RemoveAt or ListChange.Clear:
                Logger.LogInfo("Removed");
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(op), op, null);
        }
    }
}
