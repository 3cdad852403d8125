namespace Vortane.Core.Features.EnemySpawn.Server;

/// <param name="Rotation">Degrees, each from 0 up to 360.</param>
public readonly record struct SpawnPositionData(Vector3 Position, Vector3 Rotation);
