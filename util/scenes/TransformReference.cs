using Engine;

namespace Corestone.Runtime;

/// <summary>A transform, and what it stands for: a place, or a parent for what is put there.</summary>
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
