/*
 * Fills a creation record for an enemy or an ally bot, has PawnFactory make the unit and then
 * starts its AI. Both kinds end in Create, which receives the group vision and the home position
 * that set them apart. The returned unit is not on the network yet; UnitSpawnFacade spawns and
 * registers it.
 */
namespace Vortane.Core.Network.Server;

/// <summary>
/// Makes units that the server's AI steers. Each gets a player identifier of its own, which no client can use to join.
/// </summary>
public sealed class BotFactory(
    PawnFactory pawnFactory,
    PlayerCollectionDecorator players,
    [Id(AiGroupVisionOwner.Bot)] UnitAIGroupVision botGroupVision,
    [Id(AiGroupVisionOwner.Player)] UnitAIGroupVision playerGroupVision,
    PlayersSpawnArea playersSpawnArea)
{
    /// <summary>
    /// Without an upgrade table, or without data for this level, the spawn score is 0.
    /// </summary>
    public UnitNetwork CreateEnemy(UnitConfig botConfig, Vector3 position, IPositionProvider homePositionProvider, int level)
    {
        var record = new PawnCreationDto(new HeroDto(botConfig, level, [], []))
        {
            PlayerId = Guid.NewGuid().ToString(),
            Position = position,
            Rotation = Quaternion.Identity,
            Name = "",
            Type = BattleUnitType.Bot,
            SpawnScore = botConfig.UpgradeTable?.GetLevelData(level)?.SpawnScore ?? 0,
        };
        return Create(record, homePositionProvider, botGroupVision);
    }

    /// <summary>
    /// The unit has the type Player and shares the players' group vision; its home position is
    /// provided from the player collection, not by the caller.
    /// </summary>
    public UnitNetwork CreateAlly(string name, HeroDto hero)
    {
        var point = playersSpawnArea.GetSpawnPoint();
        var record = new PawnCreationDto(hero)
        {
            PlayerId = Guid.NewGuid().ToString(),
            Position = point.Position,
            Rotation = point.Rotation,
            Name = name,
            Type = BattleUnitType.Player,
            IsAllyBot = true,
        };
        return Create(record, new ByPlayersPositionProvider(players), playerGroupVision);
    }

    public UnitNetwork Create(PawnCreationDto creationDto, IPositionProvider homePositionProvider, UnitAIGroupVision unitAIGroupVision)
    {
        var unit = pawnFactory.Create(creationDto);
        // The AI starts last, on a unit that already has its server data, state machine handler
        // and impact state.
        unit.ServerInitAI(unitAIGroupVision, homePositionProvider);
        return unit;
    }
}
