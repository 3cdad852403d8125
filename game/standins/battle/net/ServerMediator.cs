/*
 * Ties connections to units on the server. A join first looks for a unit with the same player id
 * and hands it over; otherwise the factory makes one at a spawn point, and it is registered. A
 * leaving player's unit is only halted, not removed, which is what makes the handover possible.
 */
namespace Vortane.Core;

/// <summary>Gives each joining player a unit, or the one back that he has left.</summary>
public sealed class ServerMediator(PawnFactory pawnFactory, ObjectCollectionRepository<UnitNetwork> units, PlayersSpawnArea spawnArea) : IDisposable
{
    public void InitializeConnection(Peer connection, PlayerDto player, HeroDto hero)
    {
        var server = World.Current.Network.Server;
        if (units.Get<uint>().FirstOrDefault(unit => unit.UnitNetworkState.PlayerId == player.Id) is { } left)
        {
            server.SetPlayer(connection, left.Identity);
            server.Spawn(left.Identity, connection);
            return;
        }

        var unit = pawnFactory.Create(new PawnCreationDto(hero)
        {
            Position = spawnArea.Next(),
            Rotation = Quaternion.Identity,
            Type = BattleUnitType.Player,
            PlayerId = player.Id,
            Name = player.Name,
            AvatarId = player.AvatarId,
        });
        server.SetPlayer(connection, unit.Identity);
        server.Spawn(unit.Identity, connection);
        // Later joins search this collection, so an unregistered unit could not be given back.
        units.Register(unit);
    }

    /// <summary>Nobody says any more where the unit goes.</summary>
    public void DeinitializeConnection(Peer connection)
    {
        // A connection that never got a unit has nothing to halt.
        if (connection.Player?.Get<UnitNetwork>()?.UnitNetworkInput is not { } input)
            return;
        input.Move = Vector2.Zero;
        input.SetShooting(false);
    }

    public void Dispose() { }
}
