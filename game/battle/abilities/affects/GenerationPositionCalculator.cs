/*
 * Turns a distribution setting and a repeat number into one world position for
 * GenerationAffectHandler. Calc first picks a raw position by type: the target's own, a point
 * found by checked tries at a shrinking radius, or a numbered chessboard cell. The result then
 * gets the offset, is rotated about the target and is moved to the ground if possible. No
 * positions are remembered between calls, so in the even and chessboard patterns the repeat number
 * alone keeps the repeats apart.
 */
namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>
/// Calculates where the objects of an ability are placed, one for each repeat. All places are ahead of the target or
/// round it, relative to its rotation, and on the ground where there is some.
/// </summary>
public sealed class GenerationPositionCalculator(AreaRandom areaRandom)
{
    /// <summary>
    /// Points tried at each radius before it shrinks.
    /// </summary>
    private const int AttemptsForRadius = 5;
    private const float RadiusMultiplier = 0.8f;
    private const float LeastRadius = 1;
    private const float ObjectRadius = 0.2f;
    private const float GroundDistance = 2;

    /// <summary>More rows than any ability needs: the search has to end even if a pattern has no free place.</summary>
    private const int MostRows = 1000;

    /// <param name="currentRepeatNumber">From 0.</param>
    public Vector3 Calc(
        TemplateDistributionData distributionData, Vector3 targetPosition, Quaternion targetRotation, int currentRepeatNumber, int totalRepeatsNumber,
        EntityType entityType)
    {
        var position = distributionData.Type switch
        {
            TemplateDistributionData.DistributionType.None => targetPosition,
            TemplateDistributionData.DistributionType.RandomInRadius =>
                GenerateSpawnPosition(targetPosition, distributionData.RadiusDistribution, entityType, radius => areaRandom.SphereY(targetPosition, radius)),
            TemplateDistributionData.DistributionType.RandomOnRadius =>
                GenerateSpawnPosition(targetPosition, distributionData.RadiusDistribution, entityType, radius => areaRandom.CircleBorderY(targetPosition, radius)),
            TemplateDistributionData.DistributionType.EvenlyOnRadius => GenerateSpawnPosition(
                targetPosition, distributionData.RadiusDistribution, entityType,
                radius => new Circle(targetPosition.CutY(), radius).CalcPointOnSegment(currentRepeatNumber, totalRepeatsNumber).InsertY(targetPosition.Y)),
            TemplateDistributionData.DistributionType.ChessboardPattern =>
                GenerateSpawnPosition(targetPosition, distributionData.ChessboardPatternDistribution, currentRepeatNumber),
            _ => throw new ArgumentOutOfRangeException(nameof(TemplateDistributionData.DistributionType), distributionData.Type, null),
        };
        // Even None goes through this, so an ability without a distribution can still be shifted
        // by its offset.
        return CorrectResultingPosition(targetPosition, targetRotation, position, distributionData.Offset);
    }

    /// <summary>Tries points nearer and nearer to the target until one is valid. If none is, the last one is used.</summary>
    private static Vector3 GenerateSpawnPosition(
        Vector3 targetPosition, RadiusDistribution radiusDistribution, EntityType entityType, Func<float, Vector3> randomPosition)
    {
        var radius = radiusDistribution.Radius;
        Vector3 position;
        // A start radius of 2 is tried at 2, 1.6, 1.28 and 1.024, up to five points each; 0.819
        // then ends the search. The radius is checked after shrinking, so even one below 1 gets
        // its five tries.
        while (!TryRandomValidPosition(
            point => PositionHelper.IsValidToSpawn(point, entityType, ObjectRadius) && PositionHelper.IsPointReachable(point, targetPosition),
            () => randomPosition(radius), out position))
        {
            radius *= RadiusMultiplier;
            if (radius <= LeastRadius)
                break;
        }

        return position;
    }

    /// <summary>
    /// On failure position holds the last rejected point, which the caller falls back on.
    /// </summary>
    private static bool TryRandomValidPosition(Func<Vector3, bool> validatePosition, Func<Vector3> randomPosition, out Vector3 position)
    {
        position = default;
        for (var attempt = 0; attempt < AttemptsForRadius; attempt++)
        {
            position = randomPosition();
            if (validatePosition(position))
                return true;
        }

        return false;
    }

    /// <summary>Returns the place for this repeat: the used cells are counted row by row, away from the target.</summary>
    private static Vector3 GenerateSpawnPosition(Vector3 targetPosition, PointOffsetChessboardPatternDistribution pattern, int currentRepeatNumber)
    {
        var rowSize = pattern.RowSize;
        var used = 0;
        for (var row = 0; row < MostRows && currentRepeatNumber >= 0; row++)
        {
            for (var column = 0; column < rowSize; column++)
            {
                // Because of &&, used goes up just for usable cells. With row size 3, both weight
                // members and Even, repeats 0 to 3 get the cells (0,0), (0,2), (1,1) and (2,0),
                // given as row and column.
                if (IsChessboardCellCanBeUsed(GetChessboardCellWeight(row, column, pattern.WeightMembers), pattern.WeightMode) && used++ == currentRepeatNumber)
                    return GetPositionOnChessboard(targetPosition, row, column, rowSize, pattern.Density);
            }

            // Size 2 with an increment of 1 gives rows of 2, 3 and 4 cells.
            if (pattern.IncrementalRowSize)
                rowSize += pattern.RowSizeIncrement;
        }

        // Reached for a negative repeat number, or if the pattern has too few usable cells, such
        // as Odd with no weight members, where each weight is 0.
        return targetPosition;
    }

    /// <summary>
    /// The Row member adds the column index, so usability alternates along a row; Column adds the
    /// row index, so it alternates from row to row. Both together make a checkerboard.
    /// </summary>
    private static int GetChessboardCellWeight(int row, int column, PointOffsetChessboardPatternDistribution.CellWeightMembers members) =>
        (members.HasFlag(PointOffsetChessboardPatternDistribution.CellWeightMembers.Row) ? column : 0)
        + (members.HasFlag(PointOffsetChessboardPatternDistribution.CellWeightMembers.Column) ? row : 0);

    private static bool IsChessboardCellCanBeUsed(int cellWeight, PointOffsetChessboardPatternDistribution.CellWeightMode mode) => mode switch
    {
        PointOffsetChessboardPatternDistribution.CellWeightMode.Even => cellWeight % 2 == 0,
        PointOffsetChessboardPatternDistribution.CellWeightMode.Odd => cellWeight % 2 == 1,
        _ => throw new ArgumentOutOfRangeException(nameof(mode), mode, null),
    };

    /// <summary>
    /// Centres the row on the target: with row size 3 and density 2, columns 0 to 2 lie at -2, 0
    /// and 2 on X. Row 0 is level with the target.
    /// </summary>
    private static Vector3 GetPositionOnChessboard(Vector3 originPosition, int row, int column, int rowSize, Vector2 density) =>
        originPosition + new Vector3(density.X * (column + 0.5f - rowSize / 2f), 0, density.Y * row);

    private static Vector3 CorrectResultingPosition(Vector3 targetPosition, Quaternion targetRotation, Vector3 resultingPosition, Vector3 offset)
    {
        // The offset is added before the rotation, so it turns with the target.
        var position = (resultingPosition + offset).RotateAroundPivot(targetPosition, targetRotation);
        return PositionHelper.TrySamplePosition(position, out var onGround, GroundDistance) ? onGround : position;
    }
}
