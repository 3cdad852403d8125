namespace Vortane.Core.Features.EnemySpawn.Server;

/// <summary>A robot that shall come.</summary>
public record struct SpawnData(UnitConfig Spawnable, SpawnPositionData PositionData, int Level);
