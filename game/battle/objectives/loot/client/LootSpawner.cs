/*
 * Registers a spawn and an unspawn handler for the loot template, so that network messages take
 * copies from a pool and give them back. Each copy is in the repository under its network id
 * between the two calls. The constructor registers last, when the pool that the handlers need
 * exists.
 */
namespace Vortane.Core.Network.Client;

/// <summary>Makes a client's copies of loot, and uses them again.</summary>
public sealed class LootSpawner : ISpawner
{
    private const int InitialCount = 50;
    private const int MaxCount = 80;

    private readonly Loot _template;
    private readonly ObjectCollectionRepository<Loot> _loots;
    private readonly IPool<Loot> _pool;
    private readonly NetClient _client = World.Current.Network.Client;
    private bool _isDisposed;

    public LootSpawner(Loot template, ObjectCollectionRepository<Loot> loots, ITemplateFactory templateFactory)
    {
        (_template, _loots) = (template, loots);
        var instances = new DiTemplateInstanceProvider<Loot>(template, templateFactory);
        // A host's client uses the server's loot.
        _pool = World.Current.Network.IsHost
            ? new FakePool<Loot>(instances)
            : new ScenePool<Loot>(instances, new NativePoolConfig(InitialCount, MaxCount, "Loot"));
        _client.Register(template.Identity, Spawn, Unspawn);
    }

    public void Dispose()
    {
        // Makes a second call harmless to the pool and the registration.
        if (_isDisposed)
            return;
        _isDisposed = true;
        _pool.Dispose();
        _client.Unregister(_template.Identity);
    }

    private SceneObject Spawn(SpawnMessage message)
    {
        var loot = _pool.Get();
        _loots.Get<uint>().Add(message.NetId, loot);
        return loot.SceneObject;
    }

    private void Unspawn(SceneObject sceneObject)
    {
        var loot = sceneObject.Get<Loot>()!;
        // Removed first, by the id it was added under; once released, the same object may be
        // handed out for another piece.
        _loots.Get<uint>().Remove(loot.Identity.NetId);
        loot.Destroy();
        _pool.Release(loot);
    }
}
