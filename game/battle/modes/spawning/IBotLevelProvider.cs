namespace Vortane.Core.Features.EnemySpawn.Server;

public interface IBotLevelProvider
{
    /// <summary>The level of a robot of that kind that comes now.</summary>
    int GetLevel(UnitConfig botConfig);
}
