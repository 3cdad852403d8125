namespace Corestone.Runtime;

/// <summary>A position that may change between two readings.</summary>
public interface IPositionProvider
{
    Vector3 Position { get; }
}
