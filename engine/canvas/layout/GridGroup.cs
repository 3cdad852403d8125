namespace Engine;

public enum GridCorner : byte
{
    UpperLeft,
    UpperRight,
    LowerLeft,
    LowerRight,
}

public enum GridAxis : byte
{
    /// <summary>Row after row.</summary>
    Horizontal,

    /// <summary>Column after column.</summary>
    Vertical,
}

public enum GridConstraint : byte
{
    /// <summary>As many in a line as fit.</summary>
    Flexible,
    FixedColumnCount,
    FixedRowCount,
}

/// <summary>Arranges its children in a grid, with cells of equal size.</summary>
public class GridGroup : LayoutGroup
{
    [Authored] private Vector2 _cellSize = new(100);
    [Authored] private Vector2 _spacing;
    [Authored] private GridCorner _startCorner;
    [Authored] private GridAxis _startAxis;
    [Authored] private GridConstraint _constraint;
    [Authored] private int _constraintCount = 2;

    /// <summary>The name of a spacing in the theme, instead of numbers.</summary>
    [Authored, Themed(ThemePart.Spacing)] private string? _gap;

    /// <summary>
    /// If this is above 0, this number of cells shares the width, and all are as high as the highest one prefers to be.
    /// </summary>
    [Authored] private int _columns;

    private float _highest;

    public Vector2 CellSize
    {
        get => _columns > 0 ? new Vector2((Rect.Size.X - Padding.Size.X - Spacing.X * (_columns - 1)) / _columns, _highest) : _cellSize;
        set => Set(ref _cellSize, value);
    }

    public Vector2 Spacing
    {
        get => _gap is null ? _spacing : new Vector2(Theme.BuiltIn.Spacing(_gap));
        set
        {
            _gap = null;
            Set(ref _spacing, value);
        }
    }

    /// <summary>The corner of the first child.</summary>
    public GridCorner StartCorner
    {
        get => _startCorner;
        set => Set(ref _startCorner, value);
    }

    /// <summary>The axis along which lines are filled.</summary>
    public GridAxis StartAxis
    {
        get => _startAxis;
        set => Set(ref _startAxis, value);
    }

    public GridConstraint Constraint
    {
        get => _columns > 0 ? GridConstraint.FixedColumnCount : _constraint;
        set => Set(ref _constraint, value);
    }

    /// <summary>The fixed number of columns or rows.</summary>
    public int ConstraintCount
    {
        get => _columns > 0 ? _columns : Math.Max(_constraintCount, 1);
        set => Set(ref _constraintCount, value);
    }

    protected internal override void MeasureWidth()
    {
        if (_columns > 0)
        {
            var widest = 0f;
            foreach (var child in Children)
                widest = MathF.Max(widest, PreferredSize(child, 0));
            PreferredWidth = Padding.Size.X + (widest + Spacing.X) * _columns - Spacing.X;
            return;
        }

        var columns = Constraint switch
        {
            GridConstraint.FixedColumnCount => ConstraintCount,
            GridConstraint.FixedRowCount => LinesFor(ConstraintCount),
            _ => (int)MathF.Ceiling(MathF.Sqrt(Children.Count)),
        };
        PreferredWidth = Padding.Size.X + SpanOf(0, columns);
    }

    protected internal override void PlaceX()
    {
        foreach (var child in Children)
        {
            Place(child, 0, 0, CellSize.X);
            Place(child, 1, 0, CellSize.Y);
        }
    }

    protected internal override void MeasureHeight()
    {
        _highest = 0;
        foreach (var child in Children)
            _highest = MathF.Max(_highest, _columns > 0 ? PreferredSize(child, 1) : 0);
        var rows = Constraint switch
        {
            GridConstraint.FixedColumnCount => LinesFor(ConstraintCount),
            GridConstraint.FixedRowCount => ConstraintCount,
            _ => LinesFor(FittingOn(0)),
        };
        PreferredHeight = Padding.Size.Y + SpanOf(1, rows);
    }

    protected internal override void PlaceY()
    {
        var count = Children.Count;
        if (count == 0)
            return;
        var (columns, rows) = CellsInRoom();
        var line = StartAxis == GridAxis.Horizontal ? columns : rows;
        (columns, rows) = StartAxis == GridAxis.Horizontal
            ? (Math.Clamp(columns, 1, count), Math.Clamp(rows, 1, LinesFor(line)))
            : (Math.Clamp(columns, 1, LinesFor(line)), Math.Clamp(rows, 1, count));
        var (left, top) = (StartOf(0, SpanOf(0, columns)), StartOf(1, SpanOf(1, rows)));
        for (var i = 0; i < count; i++)
        {
            var (column, row) = StartAxis == GridAxis.Horizontal ? (i % line, i / line) : (i / line, i % line);
            if (StartCorner is GridCorner.UpperRight or GridCorner.LowerRight)
                column = columns - 1 - column;
            if (StartCorner is GridCorner.LowerLeft or GridCorner.LowerRight)
                row = rows - 1 - row;
            Place(Children[i], 0, left + (CellSize.X + Spacing.X) * column, CellSize.X);
            Place(Children[i], 1, top + (CellSize.Y + Spacing.Y) * row, CellSize.Y);
        }
    }

    /// <summary>
    /// The columns and rows that the constraint or the available space allows. That can be more than the children need,
    /// and is <see cref="int.MaxValue"/> for cells without a size.
    /// </summary>
    protected (int Columns, int Rows) CellsInRoom() => Constraint switch
    {
        GridConstraint.FixedColumnCount => (ConstraintCount, LinesFor(ConstraintCount)),
        GridConstraint.FixedRowCount => (LinesFor(ConstraintCount), ConstraintCount),
        _ => (FittingOn(0), FittingOn(1)),
    };

    /// <summary>The number of lines for all children, with this number in each.</summary>
    protected int LinesFor(int perLine) => (int)MathF.Ceiling(Children.Count / (float)perLine - 0.001f);

    /// <summary>The length of a number of cells, with the spacing between them.</summary>
    protected float SpanOf(int axis, int cells) => (CellSize[axis] + Spacing[axis]) * cells - Spacing[axis];

    private int FittingOn(int axis)
    {
        var step = CellSize[axis] + Spacing[axis];
        if (step <= 0)
            return int.MaxValue;
        return Math.Max(1, (int)MathF.Floor((Rect.Size[axis] - Padding.Size[axis] + Spacing[axis] + 0.001f) / step));
    }
}
