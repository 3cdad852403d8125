namespace Engine.Tests;

/// <summary>A world with a screen canvas that takes pointers, and short ways to put things on it.</summary>
internal sealed class TestCanvas : IDisposable
{
    public readonly World World = new();
    public readonly Canvas Root;

    public TestCanvas() => Root = NewCanvas("screen");

    public UiRect Screen => (UiRect)Root.Transform;

    public Canvas NewCanvas(string name, int order = 0)
    {
        var root = new SceneObject(World, name, null, new UiRect());
        root.Add<PointerCatcher>();
        var canvas = root.Add<Canvas>();
        canvas.Order = order;
        return canvas;
    }

    /// <summary>An element of a size in the middle of its parent, moved from there.</summary>
    public UiRect New(UiRect parent, float width, float height, float x = 0, float y = 0)
    {
        var rect = (UiRect)new SceneObject(World, "element", parent.SceneObject, new UiRect()).Transform;
        rect.SizeDelta = new Vector2(width, height);
        rect.AnchoredPosition = new Vector2(x, y);
        return rect;
    }

    public T New<T>(UiRect parent, float width, float height, float x = 0, float y = 0) where T : SceneComponent, new() =>
        New(parent, width, height, x, y).SceneObject.Add<T>();

    /// <summary>A point in pixels, from one in units of the interface around the middle of the screen.</summary>
    public Vector2 At(float x, float y) => World.Canvases.ScreenSize / 2 + new Vector2(x, y) * World.Canvases.Scale;

    public void Dispose() => World.Dispose();
}
