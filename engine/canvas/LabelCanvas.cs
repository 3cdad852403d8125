/*
 * Shows a list of labels as text elements on a canvas of its own; the elements are kept between
 * calls and matched to labels by index, so their number only grows.
 */
namespace Engine;

/// <summary>Shows the labels for developers, above everything else.</summary>
internal sealed class LabelCanvas
{
    private readonly World _world;
    private readonly UiRect _root;

    public LabelCanvas(World world)
    {
        _world = world;
        var root = new SceneObject(world, "Labels", null, new UiRect());
        root.Add<Canvas>().Order = int.MaxValue;
        _root = (UiRect)root.Transform;
        world.Scenes.KeepThroughLoads(root);
    }

    public void Show(List<ScreenLabel> labels)
    {
        for (var i = _root.ChildCount; i < labels.Count; i++)
        {
            var text = _root.AddText("", "small", Align.MiddleCenter);
            // Anchors and pivot share the parent's upper left corner, the origin of label areas,
            // so only y changes sign below.
            text.Rect.AnchorMin = text.Rect.AnchorMax = text.Rect.Pivot = Vector2.UnitY;
            text.Wraps = false;
        }

        // Goes past the last label to hide elements left from a longer list.
        for (var i = 0; i < _root.ChildCount; i++)
        {
            var rect = (UiRect)_root.Child(i);
            rect.SceneObject.Active = i < labels.Count;
            if (i >= labels.Count)
                continue;
            var (area, content, color) = labels[i];
            var scale = _world.Canvases.Scale;
            // With a scale of 2, an area at (100, 40) goes to (50, -20).
            rect.AnchoredPosition = new Vector2(area.X, -area.Y) / scale;
            rect.SizeDelta = area.Size / scale;
            var text = rect.SceneObject.Get<Text>()!;
            text.Content = content;
            text.Color = color;
        }
    }
}
