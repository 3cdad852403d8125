/*
 * Lays out cards in a flexible grid and compares their places, written as text, with the expected
 * ones. Cells are 100 by 50 with gaps of 10, so neighbours are 110 apart and rows 60.
 */
namespace Vortane.Tests;

public sealed class FlexibleGridTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData("three and two, the two in the middle", 5, GridCorner.UpperLeft, GridConstraint.Flexible, "0,0 110,0 220,0 55,60 165,60")]
    [InlineData("even rows need no shift", 6, GridCorner.UpperLeft, GridConstraint.Flexible, "0,0 110,0 220,0 0,60 110,60 220,60")]
    [InlineData("a fixed number of columns is a limit", 5, GridCorner.UpperLeft, GridConstraint.FixedColumnCount, "0,0 110,0 220,0 55,60 165,60")]
    [InlineData("from the right", 5, GridCorner.UpperRight, GridConstraint.Flexible, "220,0 110,0 0,0 165,60 55,60")]
    public void CardsStandInEvenRows(string why, int count, GridCorner corner, GridConstraint constraint, string expected)
    {
        var root = new SceneObject(_world, "screen", null, new UiRect());
        root.Add<Canvas>();
        // Four cells would fit, as 4 * 100 + 3 * 10 = 430 of 440. Five cards still stand as three
        // and two and not as four and one.
        var grid = ((UiRect)root.Transform).AddRect("grid", new Vector2(440, 300)).SceneObject.Add<FlexibleGridLayoutGroup>();
        (grid.CellSize, grid.Spacing, grid.StartCorner, grid.Constraint, grid.ConstraintCount) = (new(100, 50), new(10), corner, constraint, 4);
        var cards = Enumerable.Range(0, count).Select(i => grid.Rect.AddRect($"{i}")).ToList();
        // Places are measured from the leftmost and topmost card, so the block's position inside
        // the grid does not matter. A short row is shifted by half a step, 55.
        var (left, top) = (cards.Min(card => card.Corners.UpperLeft.X), cards.Max(card => card.Corners.UpperLeft.Y));
        var places = string.Join(" ", cards.Select(card => FormattableString.Invariant($"{card.Corners.UpperLeft.X - left:0},{top - card.Corners.UpperLeft.Y:0}")));
        Assert.True(expected == places, $"{why}: {places}");
    }
}
