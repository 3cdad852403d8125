namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>Where an effect looks for targets.</summary>
public sealed class EffectTargetDetectionData
{
    /// <summary>The radius; for a rectangle, its width.</summary>
    [Authored] private float _value1;

    /// <summary>The angle of a sector in degrees; for a rectangle, its length.</summary>
    [Authored] private float _value2;

    [Authored] private float _rotation;
    [Authored] private int _maxTargets = int.MaxValue;
    [Authored] private EffectTargetRaycastData _raycastData = new();

    public enum DetectionType
    {
        AutoAimInRadius = 0,
        AutoAimInSector = 1,
        AutoAimInPoint = 2,
        AutoAimInRect = 3,
    }

    [field: Authored] public DetectionType Type { get; init; }

    [field: Authored] public Vector3 Offset { get; init; }

    /// <summary>Whether targets have to be in the line of sight.</summary>
    [field: Authored] public bool EnableRaycast { get; init; }

    public float Rotation => IsRotationUsed ? _rotation : 0;

    /// <summary>Degrees.</summary>
    public float AngleWidth => IsAngleWidthUsed ? _value2 : 0;

    public float Radius => IsRadiusUsed ? _value1 : 0;

    public Vector2 Size => IsSizeUsed ? new(_value1, _value2) : default;

    public int MaxTargets => IsMaxTargetsUsed ? _maxTargets : int.MaxValue;

    public EffectTargetRaycastData? RaycastData => EnableRaycast ? _raycastData : null;

    public bool IsRotationUsed => Type is DetectionType.AutoAimInSector or DetectionType.AutoAimInRect;

    public bool IsAngleWidthUsed => Type == DetectionType.AutoAimInSector;

    public bool IsRadiusUsed => Type is DetectionType.AutoAimInRadius or DetectionType.AutoAimInSector;

    public bool IsSizeUsed => Type == DetectionType.AutoAimInRect;

    public bool IsMaxTargetsUsed => IsRadiusUsed;
}
