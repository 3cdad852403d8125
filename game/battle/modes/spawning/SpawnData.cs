namespace Vortane.Core.Features.EnemySpawn.Server;

/// <summary>A robot to be spawned.</summary>
public record struct SpawnData(UnitConfig Spawnable, SpawnPositionData PositionData, int Level);
