namespace Vortane.Core.Features.EnemySpawn.Server;

public interface IBotLevelProvider
{
    /// <summary>The level of a new robot of that kind.</summary>
    int GetLevel(UnitConfig botConfig);
}
