namespace Vortane.Core.Features.Pointing;

/// <summary>Follows an object; after it was destroyed, its last position is used.</summary>
public sealed class TransformPositionProvider(Transform transform) : IPointerPositionProvider
{
    private Vector3 _positionCache;

    public Vector3 Position => _positionCache = transform.Exists() ? transform.Position : _positionCache;
}
