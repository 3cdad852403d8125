namespace Vortane.Core.Features.Spawn.Common;

/// <summary>A place that tells where the next unit appears.</summary>
public abstract class SpawnArea : SceneComponent, ISpawnArea
{
    public abstract ISpawnPoint GetSpawnPoint();
}
