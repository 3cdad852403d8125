using Engine;

namespace Corestone.Runtime;

/// <summary>Where a transform is; once that is gone, where it was when it was last asked for.</summary>
public sealed class DynamicPositionProvider(Transform targetTransform) : IPositionProvider
{
    private readonly Transform _targetTransform = targetTransform;
    private Vector3 _lastPositionCache = targetTransform.Position;

    public Vector3 Position => _targetTransform.Exists() ? _lastPositionCache = _targetTransform.Position : _lastPositionCache;
}
