namespace Vortane.Core.Features.Spawn.Common;

/// <summary>Where a unit comes into the battle, and which way it faces.</summary>
public interface ISpawnPoint
{
    Vector3 Position { get; }
    Quaternion Rotation { get; }
}
