namespace Corestone.Runtime;

/// <summary>Always the same place.</summary>
public sealed class StaticPositionProvider(Vector3 position) : IPositionProvider
{
    public Vector3 Position { get; } = position;
}
