using Engine;

namespace Corestone.Runtime;

/// <summary>A transform, and its use: as a position, or as the parent of other objects.</summary>
public sealed class TransformReference
{
    [Authored] public Mode UseAs = Mode.Point;
    [Authored] public Transform? Value;

    public enum Mode
    {
        Container = 0,
        Point = 1,
    }
}
