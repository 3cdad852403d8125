namespace Vortane.Core.Network.Server;

/// <summary>Brings bots into the battle and takes them out.</summary>
public interface IBotSpawnFacade
{
    /// <param name="homePositionProvider">Where its AI goes when there is no enemy.</param>
    UnitNetwork SpawnEnemyBot(UnitConfig botConfig, Vector3 position, IPositionProvider homePositionProvider, int botLevel);

    /// <summary>A hero that plays for the players.</summary>
    UnitNetwork SpawnAllyBot(string name, HeroDto hero);

    void DestroyBot(UnitNetwork bot);
}
