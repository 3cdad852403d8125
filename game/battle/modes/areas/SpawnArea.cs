namespace Vortane.Core.Features.Spawn.Common;

/// <summary>Provides the points at which units appear.</summary>
public abstract class SpawnArea : SceneComponent, ISpawnArea
{
    public abstract ISpawnPoint GetSpawnPoint();
}
