/*
 * Listens for commands from construction to disposal and makes a spawner as a child of the target
 * unit for each. A subclass starts the spawner and names the event that marks its end, upon which
 * its scene object is destroyed.
 */
namespace Vortane.Core.Network.Server;

/// <summary>
/// Puts spawners on units when an ability requests them, and removes each when it has finished. They exist only on the
/// server.
/// </summary>
public abstract class UnitSpawnerFacade<TTemplate> : IDisposable where TTemplate : class, ISceneObject
{
    private readonly ITemplateFactory _templateFactory;
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _units;
    private readonly IObjectCommandReceiver<TTemplate> _commands;

    protected UnitSpawnerFacade(
        ITemplateFactory templateFactory, IReadOnlyObjectCollection<uint, UnitNetwork> units, IObjectCommandReceiver<TTemplate> commands)
    {
        (_templateFactory, _units, _commands) = (templateFactory, units, commands);
        _commands.InstantiateForUnitReceived += Create;
    }

    public void Dispose()
    {
        // Only new requests stop here. Spawners that are already running keep their own handler
        // and are still removed when they finish.
        _commands.InstantiateForUnitReceived -= Create;
        GC.SuppressFinalize(this);
    }

    protected void Create(TTemplate template, NetObject? targetIdentity, Vector3 position)
    {
        // A request is dropped without a spawner if its target has gone or is not a listed unit.
        if (!targetIdentity.Exists() || !_units.TryGet(targetIdentity.NetId, out var unit))
            return;
        var spawner = _templateFactory.Instantiate<TTemplate>(template.SceneObject!, unit.Transform);
        var finished = FinishedOf(spawner);
        // Subscribed before Start, so that a spawner that finishes during Start is removed too.
        finished.Add(OnFinished);
        Start(spawner, unit);

        void OnFinished()
        {
            finished.Remove(OnFinished);
            spawner.SceneObject?.Destroy();
        }
    }

    protected abstract SceneEvent FinishedOf(TTemplate spawner);

    protected abstract void Start(TTemplate spawner, UnitNetwork unit);
}
