namespace Vortane.Core.Features.Spawn.Common;

/// <summary>A point that was made for one request.</summary>
public sealed class CustomSpawnPoint : ISpawnPoint
{
    public Vector3 Position { get; set; }

    public Quaternion Rotation { get; set; } = Quaternion.Identity;
}
