namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>The area that an effect reaches round each of its places.</summary>
public sealed class EffectAffectAreaData
{
    /// <summary>The radius in which a point still hits something.</summary>
    private const float PointRadius = 0.1f;

    /// <summary>The radius; for a rectangle, its width.</summary>
    [Authored] private float _value1;

    /// <summary>The angle of a sector in degrees; for a rectangle, its length.</summary>
    [Authored] private float _value2;

    [Authored] private float _rotation;

    public enum AreaType
    {
        Point = 0,
        Sector = 1,
        Radius = 2,
        Rect = 3,
    }

    [field: Authored] public AreaType Type { get; init; }

    [field: Authored] public Vector3 Offset { get; init; }

    [field: Authored] public ImpactPredictionData<AffectAreaPredictionView> Prediction { get; init; }

    public float Rotation => IsRotationUsed ? _rotation : 0;

    public float Radius => IsRadiusUsed ? _value1 : PointRadius;

    public Vector2 Size => IsSizeUsed ? new(_value1, _value2) : default;

    /// <summary>Degrees.</summary>
    public float AngleWidth => IsAngleWidthUsed ? _value2 : 0;

    public bool IsRotationUsed => Type is AreaType.Sector or AreaType.Rect;

    public bool IsRadiusUsed => Type is AreaType.Sector or AreaType.Radius;

    public bool IsSizeUsed => Type == AreaType.Rect;

    public bool IsAngleWidthUsed => Type == AreaType.Sector;
}
