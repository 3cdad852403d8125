namespace Vortane.Core.Network.Client;

/// <summary>Makes a client's copies of one kind of object when the server spawns them.</summary>
/// <typeparam name="TObject">As the battle's collections know it.</typeparam>
public abstract class BattleObjectSpawner<TObject, T> : ISpawner where TObject : class, IBattleObject<TObject> where T : SceneComponent, TObject
{
    private readonly ObjectCollectionRepository<TObject> _collections;
    private readonly IReadOnlyList<T> _templates;
    private readonly BattleObjectFactory<T> _factory;
    private readonly NetClient _client = World.Current.Network.Client;

    protected BattleObjectSpawner(ObjectCollectionRepository<TObject> collections, IReadOnlyList<T> templates, BattleObjectFactory<T> factory)
    {
        _collections = collections;
        _templates = templates;
        _factory = factory;
        foreach (var template in _templates)
            _client.Register(template.Get<NetObject>()!, Spawn, Unspawn);
    }

    public void Dispose()
    {
        foreach (var template in _templates)
            _client.Unregister(template.Get<NetObject>()!);
        GC.SuppressFinalize(this);
    }

    private SceneObject Spawn(SpawnMessage message)
    {
        var thing = _factory.Create(message.AssetId, message);
        // Its lifetime may have ended here before the server's message came. Then it is still listed under its old
        // identifier.
        Forget(thing);
        thing.State.Initialized += AddToCollections;
        return thing.SceneObject;
    }

    private void Unspawn(SceneObject sceneObject)
    {
        var thing = sceneObject.Get<T>()!;
        Forget(thing);
        thing.Destroy();
    }

    private void Forget(TObject thing)
    {
        thing.State.Initialized -= AddToCollections;
        _collections.Unregister(thing);
    }

    private void AddToCollections(TObject thing)
    {
        thing.State.Initialized -= AddToCollections;
        _collections.Register(thing);
    }
}
