namespace Vortane.Core.Features.EnemySpawn.Server;

/// <summary>Checks whether a unit could stand at a point.</summary>
public abstract class SpawnPointValidator : SceneComponent
{
    public abstract bool IsValidPoint(Vector3 position);
}
