/*
 * Combines a player's profile and hero into a unit at a point of the players' spawn area. Unlike
 * BotFactory, it starts no AI, and IsAllyBot keeps its default of false.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Makes the heroes of players.</summary>
public sealed class PlayerFactory(PawnFactory pawnFactory, PlayersSpawnArea playersSpawnArea)
{
    public UnitNetwork Create(IReadOnlyPlayer player, HeroDto heroDto)
    {
        var point = playersSpawnArea.GetSpawnPoint();
        return pawnFactory.Create(new PawnCreationDto(heroDto)
        {
            Position = point.Position,
            Rotation = point.Rotation,
            PlayerId = player.Id,
            Name = player.Name,
            AvatarId = player.AvatarId,
            Type = BattleUnitType.Player,
        });
    }
}
