namespace Corestone.Runtime;

/// <summary>A position that never changes.</summary>
public sealed class StaticPositionProvider(Vector3 position) : IPositionProvider
{
    public Vector3 Position { get; } = position;
}
