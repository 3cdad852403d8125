/*
 * Takes units through creation, network spawning and registration, in that order. Players' heroes
 * come from PlayerFactory and are spawned for a connection, bots come from BotFactory without an
 * owner, and both pass through the private Spawn. Leaving differs: a bot is unregistered and
 * destroyed, a connection's units are only unregistered.
 */
namespace Vortane.Core.Network.Server;

/// <summary>The only way to bring units into a battle on the server.</summary>
public sealed class UnitSpawnFacade(PlayerFactory playerFactory, BotFactory botFactory, ObjectCollectionRepository<UnitNetwork> unitCollections, World world)
    : IUnitSpawnFacade, IBotSpawnFacade
{
    /// <summary>
    /// Read once, when the facade is built; a server that is created later would not be seen here.
    /// </summary>
    private readonly NetServer _server = world.Network.Server;

    public void SpawnUnitForConnection(Peer connection, IReadOnlyPlayer player, HeroDto heroDto)
    {
        ArgumentNullException.ThrowIfNull(connection);
        ArgumentNullException.ThrowIfNull(player);
        var unit = playerFactory.Create(player, heroDto);
        _server.SetPlayer(connection, unit.Identity);
        Spawn(unit, connection);
    }

    public void UnspawnUnitForConnection(Peer conn)
    {
        ArgumentNullException.ThrowIfNull(conn);
        var units = unitCollections.Get<uint>();
        // Loops over a copy, so that a change to the owned objects meanwhile cannot break the
        // loop.
        foreach (var owned in conn.Owned.ToArray())
        {
            // Owned objects that are not registered units are skipped.
            if (units.TryGet(owned.NetId, out var unit))
                unitCollections.Unregister(unit);
        }
    }

    public UnitNetwork SpawnEnemyBot(UnitConfig botConfig, Vector3 position, IPositionProvider homePositionProvider, int botLevel) =>
        Spawn(botFactory.CreateEnemy(botConfig, position, homePositionProvider, botLevel));

    public UnitNetwork SpawnAllyBot(string name, HeroDto hero) => Spawn(botFactory.CreateAlly(name, hero));

    public void DestroyBot(UnitNetwork bot)
    {
        ArgumentNullException.ThrowIfNull(bot);
        // Must precede the destruction: removal looks the unit up by its colliders and its network
        // identifier.
        unitCollections.Unregister(bot);
        _server.Destroy(bot.Identity);
    }

    /// <summary>Registered after the spawning, which gives the unit its network identifier.</summary>
    private UnitNetwork Spawn(UnitNetwork unit, Peer? owner = null)
    {
        _server.Spawn(unit.Identity, owner);
        unitCollections.Register(unit);
        return unit;
    }
}
