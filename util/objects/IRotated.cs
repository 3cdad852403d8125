namespace Corestone.Runtime;

/// <summary>Something with a rotation in the world.</summary>
public interface IRotated
{
    Quaternion Rotation { get; }
}
