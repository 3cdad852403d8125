/*
 * Checks the geometry of interface rectangles: how the screen's size in pixels becomes design
 * units, and how anchors, pivot and insets place an element in its parent. Sizes and offsets are
 * in units, while positions and corners are in pixels.
 */
namespace Engine.Tests;

public sealed class UiRectTests : IDisposable
{
    private readonly TestCanvas _canvas = new();

    public void Dispose() => _canvas.Dispose();

    /// <summary>
    /// The smaller of width / 1920 and height / 1080 is the scale: 1280 × 960 gives 2/3 and not
    /// 8/9, so the screen is 1920 × 1440 units.
    /// </summary>
    [Theory]
    [InlineData("the design's own screen", 1920, 1080, 1, 1920, 1080)]
    [InlineData("twice as large", 3840, 2160, 2, 1920, 1080)]
    [InlineData("wider: the height decides", 2520, 1080, 1, 2520, 1080)]
    [InlineData("nearly square: the width decides", 1280, 960, 2 / 3f, 1920, 1440)]
    public void ScreenIsMeasuredInDesignUnits(string why, int width, int height, float scale, float unitsAcross, float unitsUp)
    {
        var device = (TestDevice)_canvas.World.Device;
        Assert.Equal(1920, _canvas.Screen.Size.X);
        (device.Width, device.Height) = (width, height);
        // A tick without time is enough for the canvas to take over the new screen size.
        _canvas.World.Tick(0);
        Assert.True(Vector2.Distance(_canvas.Screen.Size, new(unitsAcross, unitsUp)) < 0.01f, why);

        var corner = _canvas.New(_canvas.Screen, 100, 50);
        corner.AnchorMin = corner.AnchorMax = corner.Pivot = Vector2.One;
        Assert.Equal(new Vector3(width, height, 0), corner.Position);
        Assert.Equal(new Vector3(width - 100 * scale, height - 50 * scale, 0), corner.Corners[0]);
        Assert.True(Vector2.Distance(new(-100, -50), corner.ToLocal(new(width - 100 * scale, height - 50 * scale))) < 0.01f, why);
    }

    [Fact]
    public void StretchesWithItsParentAndKeepsItsPlacementBelowAnother()
    {
        var panel = _canvas.New(_canvas.Screen, 400, 200);
        var inner = _canvas.New(panel, 0, 0);
        // Left and right take 10 + 30 and top and bottom 20 + 40; SizeDelta holds the same sums as
        // negative numbers.
        inner.Stretch(new Insets(10, 20, 30, 40));
        Assert.Equal(new Vector2(360, 140), inner.Size);
        Assert.Equal(new Vector2(-40, -60), inner.SizeDelta);
        panel.SetSize(new Vector2(500, 300));
        Assert.Equal(new Vector2(460, 240), inner.Size);

        inner.Pivot = new Vector2(0, 1);
        // Measured from the middle of a 500 × 300 panel, this is its upper left corner, where the
        // new pivot lies.
        inner.LocalPosition = new Vector3(-250, 150, 0);
        Assert.Equal(panel.Corners[1], inner.Corners[1]);

        var (anchored, delta) = (inner.AnchoredPosition, inner.SizeDelta);
        inner.SetParent(_canvas.New(_canvas.Screen, 40, 30), keepWorld: false);
        Assert.Equal((anchored, delta), (inner.AnchoredPosition, inner.SizeDelta));
    }
}
