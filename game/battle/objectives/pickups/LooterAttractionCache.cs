/*
 * Saves a transform's world position and local scale, so that LooterAttraction can undo a flight.
 */
namespace Vortane.Core;

/// <summary>The original position and size of an object that moves.</summary>
public sealed class LooterAttractionCache
{
    private Vector3 _position;
    private Vector3 _scale;

    public bool HasCache { get; private set; }

    public void Cache(Transform target)
    {
        (_position, _scale) = (target.Position, target.LocalScale);
        HasCache = true;
    }

    public void Restore(Transform target)
    {
        if (!HasCache)
            throw new InvalidOperationException("Nothing is cached. Ask HasCache first.");
        (target.Position, target.LocalScale) = (_position, _scale);
        // Each Cache allows one Restore, so a later Reset doesn't move the pickup back again.
        HasCache = false;
    }
}
