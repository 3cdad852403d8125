namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>
/// Rows of places, of which every other one is used: those of one colour, as on a chessboard, or whole columns or rows.
/// </summary>
public sealed class PointOffsetChessboardPatternDistribution
{
    public enum CellWeightMode : byte
    {
        Even = 0,
        Odd = 1,
    }

    [Flags]
    public enum CellWeightMembers : byte
    {
        Row = 1,
        Column = 2,
        All = Row | Column,
    }

    [field: Authored] public int RowSize { get; init; } = 3;

    /// <summary>Each row is longer than the one before.</summary>
    [field: Authored] public bool IncrementalRowSize { get; init; }

    [field: Authored] public int RowSizeIncrement { get; init; } = 1;

    /// <summary>Metres between two places, across and along.</summary>
    [field: Authored] public Vector2 Density { get; init; } = Vector2.One;

    [field: Authored] public CellWeightMode WeightMode { get; init; }

    [field: Authored] public CellWeightMembers WeightMembers { get; init; } = CellWeightMembers.Row;
}
