namespace Vortane.Core.Features.Pointing;

/// <summary>Follows a thing; when it is gone, its last place counts.</summary>
public sealed class TransformPositionProvider(Transform transform) : IPointerPositionProvider
{
    private Vector3 _positionCache;

    public Vector3 Position => _positionCache = transform.Exists() ? transform.Position : _positionCache;
}
