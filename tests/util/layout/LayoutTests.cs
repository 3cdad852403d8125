/*
 * Checks layout helpers on scene objects built from JSON templates: a grid that scales its cells
 * to a parent, the conversion of positions to canvas coordinates, the camera given to a canvas,
 * and a value cached for a period. Load turns a template into an object of the test's world, and
 * ticking that world lets components react to later changes.
 */
using Engine;

namespace Corestone.Runtime.Tests;

public sealed class LayoutTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void RowsFillTheHeightOfTheParent()
    {
        var parent = Load("""
            { "transform": { "type": "UiRect" }, "components": [ { "type": "Canvas" } ], "children": [ { "name": "Room", "sizeDelta": [900, 420], "children": [
              { "name": "Grid", "scale": [0.5, 0.5, 0.5], "components": [
                { "type": "GridGroup", "cellSize": [80, 100], "spacing": [10, 10] },
                { "type": "FixedGridLayout", "fullSizeParent": "#Room", "gridVisibleSize": [3.5, 2], "recalculateInUpdate": true } ] } ] } ] }
            """).Children[0];
        var grid = parent.GetBelow<GridGroup>()!;
        // Two rows of 100 with a gap of 10 take 210, and the room's 420 is twice that. The grid's
        // own scale of 0.5 has to be made up for, so the factor is 4: cells of 80 by 100 become
        // 320 by 400, and gaps of 10 become 40.
        Assert.Equal((new Vector2(320, 400), new Vector2(40), 3), (grid.CellSize, grid.Spacing, grid.ConstraintCount));
        ((UiRect)parent.Transform).SizeDelta = new Vector2(900, 210);
        // The new height takes effect in a tick because recalculateInUpdate is set. The factor is
        // now 210 / 210 / 0.5 = 2.
        _world.Tick(0.1f);
        Assert.Equal((new Vector2(160, 200), new Vector2(20)), (grid.CellSize, grid.Spacing));
    }

    [Fact]
    public void PlacesOnACanvasCountFromItsCentre()
    {
        var canvas = Load("""{ "transform": { "type": "UiRect" }, "components": [ { "type": "Canvas" } ] }""").Get<Canvas>()!;
        var camera = new SceneObject(_world, "camera").Add<Camera>();
        // The canvas measures 1920 by 1080 and has its origin in the middle, so the lower right
        // corner is (960, -540). Depth is dropped, as the 7 below shows.
        Assert.Equal(new Vector3(960, -540, 0), canvas.ViewportToCanvasPosition(new Vector3(1, 0, 0)));
        Assert.Equal(new Vector3(-960, 540, 0), canvas.ScreenToCanvasPosition(new Vector3(0, 1080, 7)));
        Assert.True(Vector3.Distance(Vector3.Zero, canvas.WorldToCanvasPosition(camera, new Vector3(0, 0, 5))) < 0.01f);
    }

    [Fact]
    public void CanvasGetsTheCameraOfItsScene()
    {
        var first = AddCamera();
        Assert.Same(first, NewCanvas().Camera);
        for (var i = 0; i < 20; i++)
            _world.Tick(0.3f);
        Assert.Same(first, NewCanvas().Camera);
        first.SceneObject.Destroy();
        _world.Tick(0.1f);
        // Arguments are evaluated from left to right, so the new camera exists before the canvas
        // that looks for it. The tick before lets the destroyed one go.
        Assert.Same(AddCamera(), NewCanvas().Camera);

        Camera AddCamera() => new SceneObject(_world, "camera") { Tag = Camera.MainTag }.Add<Camera>();

        Canvas NewCanvas() => Load("""{ "components": [ { "type": "CanvasCameraAutoAttacher" }, { "type": "Canvas", "mode": "World" } ] }""").Get<Canvas>()!;
    }

    [Fact]
    public void ValueIsAskedForWhenItsPeriodIsOver()
    {
        var asked = 0;
        var cache = new PeriodicCache<int>(() => ++asked, 5);
        // At 3 the period of 5 is not over, so the default 0 comes back without a call. The call
        // at 6 gives 1, which still holds at 10, and 11.5 asks again.
        Assert.Equal([0, 1, 1, 2], new[] { 3, 6, 10, 11.5f }.Select(cache.GetValue));
    }

    private SceneObject Load(string template) => _world.Copy(
        new Content([new ContentTexts { ["template.json"] = template }], typeof(FixedGridLayout).Assembly).LoadNow<SceneObject>("template"));
}
