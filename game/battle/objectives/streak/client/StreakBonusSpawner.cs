/*
 * Registers handlers with the network client that create and remove bonuses of the core template.
 * A new bonus enters the shared collection when its state is initialised, and
 * StreakBonusInitializeObservable then gives it a view. Unspawning takes it out and destroys it.
 */
namespace Vortane.Core.Network.Client;

/// <summary>Makes a client's copies of streaks' bonuses.</summary>
public sealed class StreakBonusSpawner : ISpawner
{
    private readonly ILogger<StreakBonusSpawner> _logger;
    private readonly StreakBonusFactory _factory;
    private readonly IObjectCollection<uint, ISharedStreakBonus> _bonusCollection;
    private readonly NetClient _client = World.Current.Network.Client;

    public StreakBonusSpawner(ILogger<StreakBonusSpawner> logger, StreakBonusFactory factory, IObjectCollection<uint, ISharedStreakBonus> bonusCollection)
    {
        (_logger, _factory, _bonusCollection) = (logger, factory, bonusCollection);
        _client.Register(_factory.CoreTemplate.Identity, Spawn, Unspawn);
    }

    public void Dispose() => _client.Unregister(_factory.CoreTemplate.Identity);

    private SceneObject Spawn(SpawnMessage message)
    {
        var bonus = _factory.CreateCoreObject(message);
        // The collection's key is the NetId, and its observer reads the ConfigId, so adding waits
        // until the state is initialised.
        if (bonus.State.IsInitialized)
            OnInitialized(bonus.State);
        else
            bonus.State.Initialized += OnInitialized;
        _logger.LogInfo("Spawn");
        return bonus.SceneObject;
    }

    private void OnInitialized(IReadOnlyStreakBonusState state)
    {
        // Makes the subscription work once; when Spawn calls this directly there is nothing to
        // remove, which is harmless.
        state.Initialized -= OnInitialized;
        _bonusCollection.Add(state.CoreObject.Identity!.NetId, state.CoreObject);
    }

    private void Unspawn(SceneObject sceneObject)
    {
        var bonus = sceneObject.Get<ISharedStreakBonus>()!;
        // A bonus can go before it was initialised; without this, a later event could still add it
        // to the collection.
        bonus.State.Initialized -= OnInitialized;
        // Done before Destroy, while the bonus can still give the NetId that is its key.
        _bonusCollection.Remove(bonus.Identity!.NetId);
        _logger.LogInfo("Unspawn");
        sceneObject.Destroy();
    }
}
