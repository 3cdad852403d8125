namespace Vortane.Core.Features.Pointing;

/// <summary>Provides a position that never changes.</summary>
public sealed class Vector3PositionProvider(Vector3 position) : IPointerPositionProvider
{
    public Vector3 Position => position;
}
