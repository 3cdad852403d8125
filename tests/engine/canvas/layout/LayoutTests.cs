/*
 * Checks that rows, columns and grids give their children the right places and sizes. The tests
 * change something and read the geometry straight away, mostly without a tick, so the reading
 * itself has to bring the layout up to date. UpperLeftIn gives places as the layouts count them,
 * from the parent's upper left corner and downwards.
 */
namespace Engine.Tests;

public sealed class LayoutTests : IDisposable
{
    private readonly TestCanvas _canvas = new();

    public void Dispose() => _canvas.Dispose();

    private Vector2 UpperLeftIn(UiRect parent, UiRect child)
    {
        var (outer, inner) = (parent.Corners[1], child.Corners[1]);
        // Heights on the screen grow upwards, so the difference is turned round for y.
        return new Vector2(inner.X - outer.X, outer.Y - inner.Y);
    }

    [Fact]
    public void GeometryIsNeverOutOfDate()
    {
        var list = _canvas.New<ColumnGroup>(_canvas.Screen, 300, 500);
        list.Spacing = 10;
        list.Padding = new Insets(5);
        var first = _canvas.New(list.Rect, 100, 40);
        var second = _canvas.New(list.Rect, 100, 60);
        // The padding of 5, the first child's 40 and the spacing of 10 make 55.
        Assert.Equal(new Vector2(5, 55), UpperLeftIn(list.Rect, second));

        first.SizeDelta = new Vector2(100, 70);
        Assert.Equal(new Vector2(5, 85), UpperLeftIn(list.Rect, second));
        first.SceneObject.Active = false;
        // A child that is switched off takes neither room nor spacing, so the second moves up to
        // the padding.
        Assert.Equal(new Vector2(5, 5), UpperLeftIn(list.Rect, second));
        first.SceneObject.Active = true;
        second.ToFirstSibling();
        Assert.Equal(new Vector2(5, 75), UpperLeftIn(list.Rect, first));
        first.SceneObject.Add<LayoutElement>().Ignored = true;
        second.SceneObject.Add<LayoutElement>().PreferredHeight = 0;
        // A preferred height of 0 is a real wish and not the same as none, while the width stays
        // the element's own.
        Assert.Equal(0, second.Size.Y);
        Assert.Equal(100, second.Size.X);
    }

    [Fact]
    public void InnerGroupsGrowOuterOnesAndTextsBreakInTheRoomThatIsLeft()
    {
        var outer = _canvas.New<ColumnGroup>(_canvas.Screen, 300, 0);
        outer.SceneObject.Add<FitContent>().Height = true;
        var row = _canvas.New<RowGroup>(outer.Rect, 0, 0);
        outer.Stretch = true;
        _canvas.New(row.Rect, 80, 30);
        var text = _canvas.New<Text>(row.Rect, 0, 0);
        text.Size = 20;
        text.Content = "one two three four five six seven eight nine ten eleven";
        text.SceneObject.Add<LayoutElement>().Grow = 1;

        Assert.Equal(220, text.Rect.Size.X, 0.01f);
        // Beside the box of 80 the text has 220 left and breaks into two lines of 20; that height
        // passes through the row to the outer column.
        Assert.Equal(2 * text.Size, text.Rect.Size.Y, 0.01f);
        Assert.Equal(text.Rect.Size.Y, outer.Rect.Size.Y, 0.01f);

        outer.Rect.SetSize(new Vector2(2000, 0));
        // With 2000 across, the text needs one line of 20, so the box of 30 decides the height.
        Assert.Equal(30, outer.Rect.Size.Y, 0.01f);
    }

    [Fact]
    public void AScreenIsLaidOutForItsNewSizeEvenIfATextInItHasJustChanged()
    {
        var column = _canvas.New<ColumnGroup>(_canvas.Screen, 0, 0);
        column.Stretch = true;
        column.Rect.Stretch();
        var panel = _canvas.New(column.Rect, 100, 50);
        var clock = _canvas.New<Text>(_canvas.New<RowGroup>(panel, 80, 30).Rect, 0, 0);
        Assert.Equal(1920, panel.Size.X);
        // The text and the screen change before the same tick; the small update for the text must
        // not stand in for laying out the whole screen.
        clock.Content = "0:59";
        ((TestDevice)_canvas.World.Device).Width = 3000;
        _canvas.World.Tick(0.1f);
        Assert.Equal(3000, panel.Size.X);
    }

    [Fact]
    public void ASizeGivenByALayoutDoesNotCountAsTheElementsOwn()
    {
        var outer = _canvas.New<RowGroup>(_canvas.Screen, 600, 100);
        outer.SceneObject.Add<FitContent>().Height = true;
        outer.Stretch = true;
        var (icon, wide) = (_canvas.New(outer.Rect, 100, 80), _canvas.New(outer.Rect, 900, 40));
        wide.SceneObject.Add<LayoutElement>().Grow = 1;
        Assert.Equal((new Vector2(100, 80), new Vector2(500, 80)), (icon.Size, wide.Size));
        icon.SceneObject.Active = false;
        // While the icon was there, the row stretched this element to 80. Its own 40 must count
        // again now, or the row could never shrink.
        Assert.Equal(new Vector2(600, 40), wide.Size);
        icon.SceneObject.Active = true;
        icon.SizeDelta = new Vector2(50, 60);
        Assert.Equal((new Vector2(50, 60), new Vector2(550, 60)), (icon.Size, wide.Size));
    }

    /// <summary>
    /// Three cells and two gaps take 320 of the 330, so the fourth begins a new row. The mirrored
    /// grid fills the same 320 × 110 block from its lower right corner, and the first cell is at
    /// 220,60.
    /// </summary>
    [Theory]
    [InlineData("fills rows from the upper left", GridCorner.UpperLeft, GridAxis.Horizontal, GridConstraint.Flexible, 0, "0,0 110,0 220,0 0,60")]
    [InlineData("mirrored", GridCorner.LowerRight, GridAxis.Horizontal, GridConstraint.Flexible, 0, "220,60 110,60 0,60 220,0")]
    [InlineData("columns first", GridCorner.UpperLeft, GridAxis.Vertical, GridConstraint.FixedRowCount, 3, "0,0 0,60 0,120 110,0")]
    [InlineData("two columns", GridCorner.UpperLeft, GridAxis.Horizontal, GridConstraint.FixedColumnCount, 2, "0,0 110,0 0,60 110,60")]
    public void GridPlacesItsCells(string why, GridCorner corner, GridAxis axis, GridConstraint constraint, int count, string expected)
    {
        var grid = _canvas.New<GridGroup>(_canvas.Screen, 330, 400);
        (grid.CellSize, grid.Spacing) = (new Vector2(100, 50), new Vector2(10));
        (grid.StartCorner, grid.StartAxis, grid.Constraint, grid.ConstraintCount) = (corner, axis, constraint, count);
        var cells = Enumerable.Range(0, 4).Select(_ => _canvas.New(grid.Rect, 1, 1)).ToList();
        var places = string.Join(" ", cells.Select(cell => UpperLeftIn(grid.Rect, cell)).Select(at => FormattableString.Invariant($"{at.X:0},{at.Y:0}")));
        Assert.True(expected == places, $"{why}: {places}");
        Assert.All(cells, cell => Assert.Equal(new Vector2(100, 50), cell.Size));
    }
}
