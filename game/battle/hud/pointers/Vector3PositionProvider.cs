namespace Vortane.Core.Features.Pointing;

/// <summary>A place that never moves.</summary>
public sealed class Vector3PositionProvider(Vector3 position) : IPointerPositionProvider
{
    public Vector3 Position => position;
}
