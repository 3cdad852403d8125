namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>How the line of sight to a target is tested. Offsets are along the world's axes.</summary>
public sealed class EffectTargetRaycastData
{
    public enum RaycastType
    {
        Point = 0,
        Sphere = 1,
    }

    [field: Authored] public RaycastType Type { get; init; }

    [field: Authored] public Vector3 OriginOffset { get; init; }

    [field: Authored] public Vector3 TargetOffset { get; init; }

    /// <summary>Only for a sphere.</summary>
    [field: Authored] public float Radius { get; init; }

    /// <summary>The layers that block the view.</summary>
    [field: Authored] public LayerMask Layers { get; init; } = new(1);

    public bool IsRadiusUsed => Type == RaycastType.Sphere;
}
