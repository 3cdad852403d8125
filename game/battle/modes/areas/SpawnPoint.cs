namespace Vortane.Core.Features.Spawn.Common;

/// <summary>A point that stands in the scene.</summary>
public sealed class SpawnPoint : SceneComponent, ISpawnPoint
{
    public Vector3 Position => Transform.Position;

    public Quaternion Rotation => Transform.Rotation;
}
