/*
 * Checks what the canvases of a world hand over for drawing: order, fading, clipping, scene things
 * among the elements, labels, and what is drawn anew. Most tests build elements with Box, whose
 * number is stored in the red part of the colour, and find them again by that number through Drawn
 * or Only. Both call Prepare first, which brings the lists up to date, so a test can change
 * something and look at the result at once.
 */
namespace Engine.Tests;

public sealed class CanvasTests : IDisposable
{
    private readonly TestCanvas _canvas = new();

    public void Dispose() => _canvas.Dispose();

    /// <summary>What is drawn, from bottom to top, each given by the red part of its colour in hundredths.</summary>
    private string Drawn()
    {
        _canvas.World.Canvases.Prepare();
        var seen = new List<string>();
        foreach (var list in _canvas.World.Canvases.OnScreen)
        {
            foreach (var item in list.Items)
                seen.Add($"{item.Color.R * 100:0}");
        }

        return string.Join(" ", seen);
    }

    private Image Box(UiRect parent, int number, float size = 100, float x = 0)
    {
        var image = _canvas.New<Image>(parent, size, size, x);
        image.Color = new Color(number / 100f, 0, 0);
        return image;
    }

    /// <summary>
    /// Rounding is needed because a hundredth stored as a float seldom comes back exactly; the
    /// first item with the number is returned.
    /// </summary>
    private DrawItem Only(int number)
    {
        _canvas.World.Canvases.Prepare();
        foreach (var list in _canvas.World.Canvases.OnScreen)
        {
            foreach (var item in list.Items)
            {
                if (MathF.Round(item.Color.R * 100) == number)
                    return item;
            }
        }

        throw new InvalidOperationException($"{number} is not drawn.");
    }

    [Fact]
    public void OneOrderHoldsForAllCanvases()
    {
        var screens = (UiRect)_canvas.NewCanvas("screens", 1).Transform;
        var fade = Box(screens, 12);
        var fadeCanvas = fade.SceneObject.Add<Canvas>();
        (fadeCanvas.OverridesOrder, fadeCanvas.Order) = (true, 12);
        // The fade was added to its canvas before this box and would lie below it, but its own
        // order of 12 lifts it above.
        Box(screens, 5);
        var panel = Box(_canvas.Screen, 1);
        var button = Box(panel.Rect, 2);
        Box(panel.Rect, 3);
        Assert.Equal("1 2 3 5 12", Drawn());

        var lifted = button.SceneObject.Add<Canvas>();
        (lifted.OverridesOrder, lifted.Order) = (true, 13);
        // With order 13 the button leaves its place between 1 and 3 and comes after the fade's 12,
        // though its parent stays at the bottom.
        Assert.Equal("1 3 5 12 2", Drawn());

        // Put back and lifted again within one frame.
        lifted.Destroy();
        // Destroying takes effect with the next tick, so the order still holds here, and for a
        // moment the old canvas and the new one are on the same object.
        Assert.Equal("1 3 5 12 2", Drawn());
        lifted = button.SceneObject.Add<Canvas>();
        (lifted.OverridesOrder, lifted.Order) = (true, 13);
        _canvas.World.Tick(0.1f);
        Assert.Equal("1 3 5 12 2", Drawn());
        lifted.Destroy();
        _canvas.World.Tick(0.1f);
        Assert.Equal("1 2 3 5 12", Drawn());
    }

    [Fact]
    public void WhatComesIntoALiftedCanvasIsSeenAlsoWhenOnlyTheOneBelowWasDrawnAnew()
    {
        var lifted = Box(_canvas.Screen, 1).SceneObject.Add<Canvas>();
        // The order stays 0, the same as that of the canvas around it: on a tie the inner canvas
        // is drawn above, so 2 comes before 1.
        lifted.OverridesOrder = true;
        Assert.Equal("1", Drawn());
        Box(_canvas.Screen, 2);
        Assert.Equal("2 1", Drawn());
        Box((UiRect)lifted.Transform, 3);
        Assert.Equal("2 1 3", Drawn());
    }

    [Fact]
    public void GroupsFadeAndMasksCutWhatLiesBelow()
    {
        var outer = Box(_canvas.Screen, 1, 200);
        outer.SceneObject.Add<RectMask>().Left = 50;
        outer.SceneObject.Add<CanvasGroup>().Alpha = 0.5f;
        var inner = Box(outer.Rect, 2, 100, 80);
        inner.SceneObject.Add<RectMask>();
        var group = inner.SceneObject.Add<CanvasGroup>();
        group.Alpha = 0.5f;
        var leaf = Box(inner.Rect, 3, 400);
        Assert.Equal(0.25f, Only(3).Color.A);
        // The outer box spans 860 to 1060 across, and its mask with 50 off the left begins at 910.
        // The inner box spans 990 to 1090, so 990 to 1060 remains: 70 wide, and 100 high.
        Assert.Equal(new Rect(990, 490, 70, 100), Only(3).Clip);
        // A mask cuts what lies below it and not its own element: the inner box is clipped by the
        // outer mask alone.
        Assert.Equal(new Rect(910, 440, 150, 200), Only(2).Clip);

        var lifted = leaf.SceneObject.Add<Canvas>();
        lifted.OverridesOrder = true;
        // A canvas with its own order escapes the masks above it, but not the groups: the alpha
        // stays 0.5 × 0.5.
        Assert.Equal(new Rect(0, 0, 1920, 1080), Only(3).Clip);
        Assert.Equal(0.25f, Only(3).Color.A);
        group.Alpha = 1;
        Assert.Equal(0.5f, Only(3).Color.A);
        // At alpha 0 the box that carries the group is left out of the list along with what lies
        // below it, and not drawn invisibly.
        group.Alpha = 0;
        Assert.Equal("1", Drawn());
    }

    [Fact]
    public void SceneThingsAreDrawnAtTheirPlaceInTheInterface()
    {
        var hero = new SceneObject(_canvas.World, "hero", _canvas.Screen.SceneObject);
        Box(_canvas.Screen, 7);
        Assert.Equal("7", Drawn());
        var body = new SceneObject(_canvas.World, "body", hero).Add<MeshRenderer>();
        new SceneObject(_canvas.World, "weapon", hero).Add<MeshRenderer>();
        // Both meshes share one item, whose full red reads as 100. It stands before 7 because the
        // hero is the earlier sibling.
        Assert.Equal("100 7", Drawn());
        Assert.True(body.IsOnCanvas);
        Assert.Equal(2, _canvas.Root.Drawing.Things.Length);

        hero.SetParent(null, keepWorld: false);
        Assert.Equal("7", Drawn());
        Assert.False(body.IsOnCanvas);
    }

    [Fact]
    public void ALabelForDevelopersStandsAboveEverythingForOneFrame()
    {
        _canvas.NewCanvas("console", 30);
        _canvas.World.Labels.Add(new ScreenLabel(new Rect(1820, 0, 100, 40), "8", Color.White));
        _canvas.World.Canvases.Prepare();
        var top = _canvas.World.Canvases.OnScreen[^1];
        Assert.InRange(top.Glyphs[0].Position.X, 1850, 1870);
        // The label's rectangle counts from the top of the screen and glyphs from the bottom, so 0
        // to 40 becomes 1040 to 1080.
        Assert.InRange(top.Glyphs[0].Position.Y, 1040, 1080);
        _canvas.World.Tick(0.1f);
        _canvas.World.Canvases.Prepare();
        Assert.Equal(0, top.Items.Length);
    }

    [Fact]
    public void AKeptCanvasStaysThroughALoadAndTakesTaps()
    {
        _canvas.World.Scenes.KeepThroughLoads(_canvas.Root.SceneObject);
        var clicks = 0;
        var button = _canvas.Screen.AddButton("Retry", clicked: () => clicks++);
        _canvas.World.Scenes.Create(new SceneAsset([]));
        _canvas.World.Pointers.Tap((UiRect)button.Transform);
        _canvas.World.Tick(0.1f);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void ACanvasInTheSceneIsMeasuredInItsOwnUnits()
    {
        var unit = new SceneObject(_canvas.World, "unit");
        var root = (UiRect)new SceneObject(_canvas.World, "bar", unit, new UiRect()).Transform;
        root.SceneObject.Add<Canvas>().Mode = CanvasMode.World;
        root.SizeDelta = new Vector2(100, 20);
        root.LocalPosition = new Vector3(0, 2, 0);
        root.LocalScale = new Vector3(0.01f);
        Box(root, 1, 10, 20);
        unit.Transform.Position = new Vector3(5, 0, 5);
        unit.Transform.EulerAngles = new Vector3(0, 90, 0);
        _canvas.World.Canvases.Prepare();

        var list = _canvas.World.Canvases.InScene[0];
        // The box is 10 wide and its middle is 20 to the right, so its lower left corner is at 20
        // - 5 and 0 - 5.
        Assert.True(Vector2.Distance(new(15, -5), list.Items[0].Origin) < 0.01f, $"{list.Items[0].Origin}");
        // Scaled by 0.01 and raised by 2, the corner is at (0.15, 1.95, 0) from the unit. The
        // quarter turn takes x to -z, and 5 - 0.15 gives 4.85.
        var corner = Vector3.Transform(new Vector3(list.Items[0].Origin, 0), list.ToWorld);
        Assert.True(Vector3.Distance(corner, new(5, 1.95f, 4.85f)) < 0.001f, $"{corner}");
    }

    [Fact]
    public void WhatHasNotChangedIsNotDrawnAnewAndNothingIsAllocated()
    {
        var hud = _canvas.New(_canvas.Screen, 1000, 1000);
        var images = Enumerable.Range(0, 100).Select(i => Box(hud, i, 20, i)).ToList();
        var texts = Enumerable.Range(0, 50).Select(_ => _canvas.New<Text>(hud, 200, 30)).ToList();
        // The strings are made beforehand, as building them in a frame would itself allocate.
        var values = Enumerable.Range(0, 10).Select(i => $"{i} of 10").ToList();
        var still = _canvas.NewCanvas("still", 1);
        Box((UiRect)still.Transform, 1);
        _canvas.World.Canvases.Prepare();
        var version = still.Drawing.Version;
        // The first run lets buffers grow and caches fill, so that the second measures frames in a
        // steady state.
        Run();
        Allocations.AssertNone(Run);
        Assert.Equal(version, still.Drawing.Version);

        void Run()
        {
            for (var frame = 0; frame < 20; frame++)
                Frame(frame);
        }

        void Frame(int frame)
        {
            for (var i = 0; i < 10; i++)
            {
                images[i].Fill = frame % 10 / 10f + 0.05f;
                texts[i].Content = values[frame % 10];
                images[i + 10].Rect.AnchoredPosition = new Vector2(frame, i);
            }

            _canvas.World.Canvases.Prepare();
        }
    }
}
