namespace Vortane.Core.Features.Mode.Survival.Server;

/// <summary>Brings the robots of one wave, never more at once than the mode allows.</summary>
public sealed class SurvivalEnemySpawner(
    IReadOnlyObjectCollection<uint, UnitNetwork> spawnedUnits, IBotLevelProvider botLevelProvider, BotSpawnFactory botSpawnFactory)
{
    public int SpawnedEnemiesLimit { get; set; } = int.MaxValue;

    public int SpawnedEnemiesPerTickLimit { get; set; } = 1;

    public int SpawnedEnemiesPerTickCount { get; set; }

    /// <summary>All robots of the battle, wherever they come from; the fallen are counted until they are removed.</summary>
    public int SpawnedEnemiesCount
    {
        get
        {
            var count = 0;
            foreach (var unit in spawnedUnits.Values)
            {
                if (unit.UnitType == BattleUnitType.Bot)
                    count++;
            }

            return count;
        }
    }

    public bool SpawnLimitReached => SpawnedEnemiesCount >= SpawnedEnemiesLimit;

    public bool SpawnEnemiesPerTickLimitReached => SpawnedEnemiesPerTickCount >= SpawnedEnemiesPerTickLimit;

    /// <summary>The caller has to check the limits first.</summary>
    public UnitNetwork Spawn(ISpawnPoint point, UnitConfig config)
    {
        if (SpawnLimitReached)
            throw new InvalidOperationException("Enemies spawn limit reached");
        var position = new SpawnPositionData(point.Position, Angles.ToEuler(point.Rotation));
        SpawnedEnemiesPerTickCount++;
        return botSpawnFactory.Create(new(config, position, botLevelProvider.GetLevel(config)));
    }
}
