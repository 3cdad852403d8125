/*
 * Scrolls a list of ten rows, each 100 high, in a viewport of 300, so the content can move by 0 to
 * 700. The constructor builds the list and runs one tick before any test asks for positions.
 */
namespace Vortane.Tests;

public sealed class ScrollTests : IDisposable
{
    private readonly World _world = new();
    private readonly ScrollView _list;
    private readonly List<UiRect> _rows;

    public ScrollTests()
    {
        var root = new SceneObject(_world, "screen", null, new UiRect());
        root.Add<Canvas>();
        _list = ((UiRect)root.Transform).AddRect("place", new Vector2(400, 300)).AddList("none");
        _rows = [.. Enumerable.Range(0, 10).Select(i => _list.Content.AddRect($"{i}", new Vector2(100, 100)))];
        _world.RunTicks(1);
    }

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData("at the top", 4, 0, 400)]
    [InlineData("in the middle", 4, 0.5f, 300)]
    [InlineData("at the foot", 4, 1, 200)]
    [InlineData("never beyond the end", 9, 0, 700)]
    [InlineData("nor before the beginning", 0, 1, 0)]
    public void ScrollsToAPointOfTheViewport(string why, int row, float pivot, float expected)
    {
        // The pivot shares out the 200 that remain beside a row: row 4 gives 400 - 0.5 * 200 = 300
        // in the middle. Row 9 would need 900 and is held at 700.
        _list.ScrollTo(_rows[row], pivot);
        Assert.True(MathF.Abs(expected - _list.Content.AnchoredPosition.Y) < 0.1f, $"{why}: {_list.Content.AnchoredPosition.Y}");
        Assert.True(_list.ViewportContainsRectCorners(_rows[row]));
    }

    [Fact]
    public void FocusComesAFrameLater()
    {
        using (_world.Enter())
            _list.FocusOn(_rows[6]);
        // The call alone moves nothing yet; the scrolling comes with the ticks.
        Assert.False(_list.ViewportContainsRectCorners(_rows[6]));
        _world.RunTicks(2);
        // Focus puts the row in the middle: 600 - 100 = 500.
        Assert.Equal(500, _list.Content.AnchoredPosition.Y, 0.1f);
        Assert.Equal(1, _list.Viewport.GetRelativeIntersectionArea(_rows[6]), 0.001f);
    }
}
