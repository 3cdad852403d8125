/*
 * Handles the client's spawn and unspawn messages for the unit template. Spawn takes a unit from
 * the pool, places it and waits until its state is initialized; only then does the unit join the
 * queue for the collections. On the way out, Deinitializing takes it from the queue or the
 * collections, and Unspawn gives it back to the pool. As units are reused, the subscriptions made
 * in Spawn must be gone before the release.
 */
namespace Vortane.Core.Network.Client;

/// <summary>Makes a client's copies of units, and reuses them.</summary>
public sealed class UnitSpawner : ISpawner
{
    /// <summary>
    /// Both counts matter only to a client without a server of its own, as a host gets a FakePool.
    /// </summary>
    private const int InitialCount = 50;
    private const int MaxCount = 80;

    private readonly UnitNetwork _template;
    private readonly IPool<UnitNetwork> _unitPool;
    private readonly AsyncUnitCollectionsWrapper _collections;
    private readonly NetClient _client;

    public UnitSpawner(UnitNetwork template, ObjectCollectionRepository<UnitNetwork> unitCollections, ITemplateFactory templateFactory, World world)
    {
        _client = world.Network.Client;
        _template = template;
        _collections = new(unitCollections);
        var instances = new DiTemplateInstanceProvider<UnitNetwork>(template, templateFactory);
        // A host's client uses the server's units.
        _unitPool = world.Network.IsHost
            ? new FakePool<UnitNetwork>(instances)
            : new ScenePool<UnitNetwork>(instances, new NativePoolConfig(InitialCount, MaxCount, "Unit"));
        // Registered last, because Spawn needs the pool and the collections.
        _client.Register(template.NetObject, Spawn, Unspawn);
    }

    public void Dispose()
    {
        _unitPool.Dispose();
        _collections.Dispose();
        _client.Unregister(_template.NetObject);
    }

    private SceneObject Spawn(SpawnMessage message)
    {
        var unit = _unitPool.Get();
        unit.Transform.SetPose(message.Position, message.Rotation);
        unit.Transform.LocalScale = message.LocalScale;
        var state = unit.UnitNetworkState;
        // A state that is initialized already is handled at once instead of waiting for an event
        // that may have passed.
        if (state.IsInitialized)
            OnInitialized(state);
        else
            state.Initialized += OnInitialized;
        state.Deinitializing += OnDeinitializing;
        return unit.SceneObject;
    }

    private void Unspawn(SceneObject sceneObject)
    {
        var unit = sceneObject.Get<UnitNetwork>()!;
        // A unit that leaves before it was initialized still has its handlers; left attached, they
        // would run twice after the next use.
        unit.UnitNetworkState.Initialized -= OnInitialized;
        unit.UnitNetworkState.Deinitializing -= OnDeinitializing;
        _unitPool.Release(unit);
    }

    private void OnInitialized(UnitNetworkState state)
    {
        // Spawn may also call this directly with nothing subscribed; removing an absent handler
        // has no effect.
        state.Initialized -= OnInitialized;
        _collections.Add(state.UnitNetwork);
    }

    /// <summary>Its colliders still exist, and are needed to remove it from the collections.</summary>
    private void OnDeinitializing(UnitNetworkState state)
    {
        state.Deinitializing -= OnDeinitializing;
        _collections.Remove(state.UnitNetwork);
    }
}
