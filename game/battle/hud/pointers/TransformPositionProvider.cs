namespace Vortane.Core.Features.Pointing;

/// <summary>Provides the position of an object; after the object was destroyed, its last position.</summary>
public sealed class TransformPositionProvider(Transform transform) : IPointerPositionProvider
{
    private Vector3 _positionCache;

    public Vector3 Position => _positionCache = transform.Exists() ? transform.Position : _positionCache;
}
