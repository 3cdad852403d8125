/*
 * Bundles the choice of a placement pattern with the settings of the patterns and an offset; the
 * type tells which settings count.
 */
namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>Where the objects that an ability makes are placed.</summary>
public sealed class TemplateDistributionData
{
    public enum DistributionType
    {
        None = 0,
        RandomInRadius = 1,
        RandomOnRadius = 2,
        EvenlyOnRadius = 3,
        ChessboardPattern = 4,
    }

    [field: Authored] public DistributionType Type { get; init; }

    [field: Authored] public RadiusDistribution RadiusDistribution { get; init; } = new();

    [field: Authored] public PointOffsetChessboardPatternDistribution ChessboardPatternDistribution { get; init; } = new();

    [field: Authored] public Vector3 Offset { get; init; }

    /// <summary>
    /// False for None and ChessboardPattern, where RadiusDistribution has no meaning. A new type
    /// that needs a radius has to be added here.
    /// </summary>
    public bool IsRadiusUsed => Type is DistributionType.RandomInRadius or DistributionType.RandomOnRadius or DistributionType.EvenlyOnRadius;
}

public sealed class RadiusDistribution
{
    [field: Authored] public float Radius { get; init; }
}
