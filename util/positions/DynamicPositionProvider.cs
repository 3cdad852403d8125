using Engine;

namespace Corestone.Runtime;

/// <summary>The position of a transform. After that was destroyed, it is the position that was last read.</summary>
public sealed class DynamicPositionProvider(Transform targetTransform) : IPositionProvider
{
    private readonly Transform _targetTransform = targetTransform;
    private Vector3 _lastPositionCache = targetTransform.Position;

    public Vector3 Position => _targetTransform.Exists() ? _lastPositionCache = _targetTransform.Position : _lastPositionCache;
}
