/*
 * Runs the server's side of shields, from the received command to the removal from the network.
 * CreateShield builds a shield, pairs it with a handler and spawns it; the handler's event or
 * Dispose leads to RemoveShield. The dictionary holds the shields that still have to be removed.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Creates the shields of a battle and removes them.</summary>
public sealed class ShieldHandleFacade : IDisposable
{
    private readonly Dictionary<IShield, HostedShieldHandler> _handlers = [];
    private readonly NetServer _server = World.Current.Network.Server;
    private readonly ShieldFactory _factory;
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _units;
    private readonly IObjectCommandReceiver<IShield> _commands;

    public ShieldHandleFacade(ShieldFactory factory, IReadOnlyObjectCollection<uint, UnitNetwork> units, IObjectCommandReceiver<IShield> commands)
    {
        (_factory, _units, _commands) = (factory, units, commands);
        _commands.InstantiateForUnitReceived += CreateShield;
    }

    public void CreateShield(IShield shieldTemplate, NetObject? host, Vector3 position)
    {
        if (!host.Exists() || !_units.TryGet(host.NetId, out var unit))
            return;
        var shield = _factory.Create(shieldTemplate, unit, position);
        var handler = new HostedShieldHandler(shield, unit);
        handler.LifecycleFinished += RemoveShield;
        // Stored before the spawn, because RemoveShield ignores shields that are not in the
        // dictionary.
        _handlers[shield] = handler;
        _server.Spawn(shield.Identity!);
    }

    public void Dispose()
    {
        _commands.InstantiateForUnitReceived -= CreateShield;
        // The keys are copied because RemoveShield takes entries out during the loop.
        foreach (var shield in _handlers.Keys.ToArray())
            RemoveShield(shield);
    }

    private void RemoveShield(IShield shield)
    {
        // Taking the entry out first makes a second removal of the same shield do nothing.
        if (!_handlers.Remove(shield, out var handler))
            return;
        handler.LifecycleFinished -= RemoveShield;
        handler.Dispose();
        if (shield.SceneObject is not null)
            _server.Destroy(shield.Identity!);
    }
}
