namespace Corestone.Runtime;

/// <summary>What faces some way in the world.</summary>
public interface IRotated
{
    Quaternion Rotation { get; }
}
