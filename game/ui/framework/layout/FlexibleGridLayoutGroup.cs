namespace Vortane.Core.UI;

/// <summary>
/// A grid whose rows are as even as they can be, with the last one in the middle: five cards with room for four stand as
/// three and two.
/// </summary>
public sealed class FlexibleGridLayoutGroup : GridGroup
{
    protected override void PlaceY()
    {
        var count = Children.Count;
        if (count == 0)
            return;
        var isByRows = StartAxis == GridAxis.Horizontal;
        var (columns, rows) = CellsInRoom();
        if (isByRows)
        {
            rows = Math.Clamp(rows, 1, LinesFor(columns));
            columns = LinesFor(rows);
        }
        else
        {
            columns = Math.Clamp(columns, 1, LinesFor(rows));
            rows = LinesFor(columns);
        }

        var line = isByRows ? columns : rows;
        var (left, top) = (StartOf(0, SpanOf(0, columns)), StartOf(1, SpanOf(1, rows)));
        var step = CellSize + Spacing;
        for (var i = 0; i < count; i++)
        {
            var (column, row) = isByRows ? (i % line, i / line) : (i / line, i % line);
            // The last line is centred, whichever corner the grid begins in.
            var lack = i / line == (count - 1) / line ? (line - (count - 1) % line - 1) / 2f : 0;
            var (x, y) = isByRows ? (column + lack, (float)row) : (column, row + lack);
            if (StartCorner is GridCorner.UpperRight or GridCorner.LowerRight)
                x = columns - 1 - x;
            if (StartCorner is GridCorner.LowerLeft or GridCorner.LowerRight)
                y = rows - 1 - y;
            Place(Children[i], 0, left + step.X * x, CellSize.X);
            Place(Children[i], 1, top + step.Y * y, CellSize.Y);
        }
    }
}
