/*
 * Holds the server's part of a battle: a mode that runs until it is cancelled, and ServerMediator,
 * which ties connections to units. A joining player gets the unit found under his identifier, or
 * else a new one; when he leaves, the unit is stopped but not taken out of the collection, which
 * makes his return possible.
 */
namespace Vortane.Core;

public interface IServerBattleMode : IDisposable
{
    void Initialize();
    Task RunAsync(CancellationToken cancellationToken);
}

/// <summary>A battle without enemies: it lasts until it is left.</summary>
public sealed class ServerSurvivalMode(SurvivalModeConfig config) : IServerBattleMode
{
    public SurvivalModeConfig Config { get; } = config;

    public void Initialize() { }

    /// <summary>
    /// The condition is never true, so only the cancellation token ends the wait.
    /// </summary>
    public async Task RunAsync(CancellationToken cancellationToken) => await Wait.Until(() => false, cancellationToken);

    public void Dispose() { }
}

/// <summary>Fills no places yet.</summary>
public sealed class AllyBotsSpawnController(IReadOnlyList<MatchPlayer> expected)
{
    public IReadOnlyList<MatchPlayer> Expected { get; } = expected;

    public void OnPlayerConnected(LobbyMemberDto lobbyMember) { }

    public void Spawn(IMissionConfig mission) { }
}

public sealed class ServerManualShutdownNotifier(World world)
{
    private bool _isShutdownRequired;

    public bool IsShutdownRequired
    {
        get => _isShutdownRequired;
        set
        {
            _isShutdownRequired = value;
            // Quits each time true is set, even if it was set before; false is only stored.
            if (value)
                world.Quit();
        }
    }
}

/// <summary>Gives each joining player a unit, or the one back that he has left.</summary>
public sealed class ServerMediator(BattleComponentRoster roster, IObjectCollection<uint, UnitNetwork> units, PlayersSpawnArea spawnArea, Container container) : IDisposable
{
    public void InitializeConnection(Peer connection, PlayerDto player, HeroDto hero)
    {
        var server = World.Current.Network.Server;
        // For a returning player the hero argument goes unused: his unit keeps the config from its
        // first Init.
        var unit = units.FirstOrDefault(unit => unit.PlayerId == player.Id);
        if (unit is null)
        {
            unit = container.Copy(roster.UnitNetworkTemplate, pose: Pose.At(spawnArea.Next()));
            unit.Init(player.Id, hero.Config);
        }

        server.SetPlayer(connection, unit.NetObject);
        server.Spawn(unit.NetObject, connection);
        units.Add(unit.NetId, unit);
    }

    /// <summary>
    /// Does nothing for a connection that has no player or no unit.
    /// </summary>
    public void DeinitializeConnection(Peer connection) => connection.Player?.Get<UnitNetwork>()?.Stop();

    public void Dispose() { }
}
