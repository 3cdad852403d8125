namespace Corestone.Runtime;

/// <summary>What stands somewhere in the world.</summary>
public interface IPositioned
{
    Vector3 Position { get; }
}
