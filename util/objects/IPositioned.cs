namespace Corestone.Runtime;

/// <summary>Something with a position in the world.</summary>
public interface IPositioned
{
    Vector3 Position { get; }
}
