namespace Vortane.Core.Features.Spawn.Common;

/// <summary>Where somebody comes into the battle, and which way he faces.</summary>
public interface ISpawnPoint
{
    Vector3 Position { get; }
    Quaternion Rotation { get; }
}
