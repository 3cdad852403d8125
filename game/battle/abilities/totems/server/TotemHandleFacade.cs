/*
 * Creates a totem for a unit on a TotemConfig command and keeps two tables: a lifecycle for each
 * totem, and an effect facade for each host's net id. Death ends the totem's effects at once and
 * may call bots, while its lifecycle stays until release or destruction. The loss of the host
 * destroys the totem, which then comes back through OnReleased.
 */
namespace Vortane.Core.Network.Server;

/// <summary>
/// Places the totems of a battle. Each is removed with the unit that it belongs to; one that is shot down calls robots.
/// </summary>
public sealed class TotemHandleFacade : BattleObjectHandleFacade<ITotem>
{
    private readonly Dictionary<uint, TotemHostUniHandleFacade> _hosts = [];
    private readonly Dictionary<ITotem, TotemLifecycleObservable> _lifecycles = [];
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _units;
    private readonly ObjectCommandSender<BotSpawnerConfig> _botCommands;
    private readonly TotemHostUniHandleFacadeFactory _hostFactory;
    private readonly TotemFactory _factory;

    public TotemHandleFacade(
        IReadOnlyObjectCollection<uint, UnitNetwork> units, ObjectCommandSender<BotSpawnerConfig> botCommands,
        ObjectCollectionRepository<ITotem> totemCollections, TotemHostUniHandleFacadeFactory hostFactory, TotemFactory factory,
        IObjectCommandReceiver<TotemConfig> commands) : base(totemCollections)
    {
        _units = units;
        _botCommands = botCommands;
        _hostFactory = hostFactory;
        _factory = factory;
        Answer(commands, CreateTotem);
    }

    public void CreateTotem(TotemConfig totemConfig, NetObject? unitIdentity, Vector3 position)
    {
        // A totem needs a host: nothing is created for a missing object or for one that is not
        // among the units.
        if (!unitIdentity.Exists() || !_units.TryGet(unitIdentity.NetId, out var host))
            return;
        var totem = _factory.Create(totemConfig, position);
        // StopHandling finds the host's facade by this id, so it is set before any event of the
        // totem is handled.
        totem.State.HostUnitId = host.NetId;
        var lifecycle = new TotemLifecycleObservable(totem, host);
        lifecycle.Died += OnTotemDied;
        lifecycle.Released += OnReleased;
        lifecycle.Destroyed += OnReleased;
        lifecycle.Unhosted += OnUnhosted;
        _lifecycles[totem] = lifecycle;
        if (!_hosts.TryGetValue(host.NetId, out var hostFacade))
            _hosts[host.NetId] = hostFacade = _hostFactory.Create(host);
        hostFacade.AddTotem(totem);
        Spawn(totem);
    }

    public override void Dispose()
    {
        // Destroying a totem leads to OnReleased, which removes it from _lifecycles, so the loop
        // needs a copy of the keys.
        foreach (var totem in _lifecycles.Keys.ToArray())
            totem.Destroy();
        base.Dispose();
    }

    private void OnTotemDied(ITotem totem)
    {
        StopHandling(totem);
        if (totem.State.Config?.SpawnerConfig is { } spawner)
            _botCommands.SendSpawnOnNearestSpawner(spawner, new StaticPositionProvider(((IPositioned)totem).Position));
    }

    private void OnReleased(ITotem totem)
    {
        // Release and destruction share this handler; whichever comes second finds no lifecycle
        // and stops, so Withdraw is not repeated.
        if (!_lifecycles.Remove(totem, out var lifecycle))
            return;
        lifecycle.Dispose();
        StopHandling(totem);
        Withdraw(totem);
    }

    private static void OnUnhosted(ITotem totem) => totem.Destroy();

    private void StopHandling(ITotem totem)
    {
        var hostId = totem.State.HostUnitId;
        // A totem that died gets here again on release. It then finds no facade, or one that no
        // longer counts it, and no effect ends twice.
        if (!_hosts.TryGetValue(hostId, out var host))
            return;
        host.RemoveTotem(totem);
        if (!host.IsActive)
            _hosts.Remove(hostId);
    }
}
